global using zanvo.common.cfg;
global using zanvo.vexa.form;
global using zanvo.vexa.graph;
global using zanvo.vexa.io;
global using zanvo.vexa.m3d4.util3d;
global using zanvo.vexa.type;
global using zanvo.vexa.ui;
global using zanvo.vexa.util;

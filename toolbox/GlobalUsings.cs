global using zanvo.vexa.graphics;
global using zanvo.vexa.io;
global using zanvo.vexa.math;
global using zanvo.vexa.type;
global using zanvo.vexa.ui;
global using zanvo.vexa.util;

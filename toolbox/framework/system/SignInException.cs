namespace zanvo.vexa.util;

/// <summary>Signing in to a service failed.</summary>
public class SignInException(string msg = null) : IOException(msg);

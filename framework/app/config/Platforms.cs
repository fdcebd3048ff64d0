/*
 * Names the device kinds; Config.IsConsole counts NSwitch, PS4 and x86 as consoles.
 */
namespace zanvo.common.cfg;

public enum Platforms
{
    Android,
    iOS,
    NSwitch,
    PS4,
    x86,
}

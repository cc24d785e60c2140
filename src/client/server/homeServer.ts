/** Where a game server on the developer's own machine is found: the emulator's name for its host. */
export const HOME_SERVER = "http://10.0.2.2:4600";

// The browser's entry: the stand-in host, which then loads the module as a phone's host would.
import '@demo/host/main';

// The browser's entry: the stand-in host, which then loads the module as a phone's host would. Its
// installation comes first by itself: of a module that is imported by name, only the use runs it.
import '@demo/host/installHost';
import '@demo/host/main';

// Nothing to install: browsers and Node have `crypto.getRandomValues`.
export {};

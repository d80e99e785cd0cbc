// Browsers and Node bring `crypto.getRandomValues` themselves.
export {};

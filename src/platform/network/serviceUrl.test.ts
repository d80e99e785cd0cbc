import { serviceUrl } from './serviceUrl';

test.each([
  ['http', 'demo.mirvo.example/api', 'https://demo.mirvo.example/api'],
  ['ws', 'demo.mirvo.example:8443', 'wss://demo.mirvo.example:8443'],
  ['http', 'http://auth.mirvo.example/', 'https://auth.mirvo.example/'],
  ['http', 'localhost:8081/api', 'http://localhost:8081/api'],
  ['ws', 'http://127.0.0.1:8081', 'ws://127.0.0.1:8081'],
  ['ws', '[::1]:8081/sync', 'ws://[::1]:8081/sync'],
  // These hosts only look like this machine.
  ['http', 'localhost.evil.example', 'https://localhost.evil.example'],
  ['http', '127.0.0.1.evil.example', 'https://127.0.0.1.evil.example'],
  ['http', 'localhost:80@evil.example', 'https://localhost:80@evil.example'],
] as const)('%s to %s', (protocol, address, url) => {
  expect(serviceUrl(protocol, address)).toBe(url);
});

import { testHost } from '@demo/host/testHost';
import { testNetwork } from '@demo/services/testNetwork';

beforeEach(() => {
  testHost.reset();
  testNetwork.reset();
});

import { testHost } from '@demo/host/testHost';

beforeEach(() => testHost.reset());

import type { StandInService } from './StandInService';
import { restGateway } from './restGateway';

/** The gateway comes last: it takes every path that no other service wants. */
export const standInServices: StandInService[] = [restGateway];

import { authGateway } from './authGateway';
import { CloudDocumentsService } from './documents/CloudDocumentsService';
import { createDocumentsServers } from './documents/createDocumentsServers';
import { lastVisitServer } from './lastVisitServer';
import { mediaServer } from './mediaServer';
import { createRecognitionServers } from './recognition/createRecognitionServers';
import { RecognitionService } from './recognition/RecognitionService';
import { restGateway } from './restGateway';
import type { StandInService } from './StandInService';
import { syncServer } from './syncServer';

/** All services. `restGateway` has to be last, as it answers every path. */
export const standInServices: StandInService[] = [
  authGateway,
  syncServer,
  mediaServer,
  lastVisitServer,
  ...createRecognitionServers(new RecognitionService()),
  ...createDocumentsServers(new CloudDocumentsService()),
  restGateway,
];

import { CategoryAuditor } from '@/image_recognition/screens/session/CategoryAuditor';
import {
  describeNetworkChange,
  describeNetworkState,
} from '@/image_recognition/screens/session/describeNetworkState';
import { network } from '@/platform/network/network';
import type { NetworkState } from '@/platform/network/NetworkSource';
import { NETWORK_MANAGER_ENABLED } from '@/services/flags/flags';

const GATHERING_MS = 500;

/** Writes changes of the phone's connection into the audit log, to explain failed uploads. */
export class NetworkManager {
  private static instance?: NetworkManager;

  static get listener(): NetworkManager {
    return (NetworkManager.instance ??= new NetworkManager());
  }

  private readonly auditor = new CategoryAuditor('NETWORK_MANAGER');
  private networkListenerUnsubscribe?: () => void;
  /** The state that was written last; the phone may have reported newer ones since. */
  private lastNetworkChangeState?: NetworkState;
  /** When the reachability of the internet last changed. */
  private lastNetworkChangeTimestamp?: number;
  /** Changes that will be written together as one line. */
  private changeMessageGroup: string[] = [];
  private lastInfoState?: NetworkState;
  private throttleAudit?: ReturnType<typeof setTimeout>;
  private stops = 0;

  async start(traceId: string): Promise<void> {
    const stopsBefore = this.stops;
    const isEnabled = await NETWORK_MANAGER_ENABLED.parse();
    // If the promoter has left in the meantime, a listener started now would never be stopped.
    if (this.stops !== stopsBefore) return;

    if (!isEnabled) {
      this.auditor.audit('Network Manager is disabled via feature toggle');
      return;
    }
    this.auditor.setAuditKey(traceId);
    this.enable();
  }

  stop(): void {
    this.stops += 1;
    this.networkListenerUnsubscribe?.();
    this.networkListenerUnsubscribe = undefined;
    this.writeChanges();
    this.auditor.setAuditKey();
    this.lastNetworkChangeState = undefined;
    this.lastNetworkChangeTimestamp = undefined;
  }

  async restart(traceId: string): Promise<void> {
    this.stop();
    await this.start(traceId);
  }

  private enable(): void {
    if (this.networkListenerUnsubscribe) return;
    try {
      this.networkListenerUnsubscribe = network.observe((state) => this.follow(state));
    } catch (error) {
      this.auditor.audit(`[ERROR] Failed to enable network auditing: ${error}`);
    }
  }

  private follow(state: NetworkState): void {
    if (!this.lastNetworkChangeState) {
      this.auditor.audit(`Network initial state: ${this.stringify(state)}`);
      this.keepAsWritten(state);
      return;
    }
    const change = describeNetworkChange(this.lastNetworkChangeState, state);
    if (!change) return;
    this.changeMessageGroup.push(change);
    this.lastInfoState = state;
    this.throttleAudit ??= setTimeout(() => this.writeChanges(), GATHERING_MS);
  }

  private writeChanges(): void {
    clearTimeout(this.throttleAudit);
    this.throttleAudit = undefined;
    const state = this.lastInfoState;
    if (!state) return;

    const changes = this.changeMessageGroup.join(' | ');
    this.auditor.audit(`Network state: ${changes} - ${this.stringify(state)}`);
    this.keepAsWritten(state);
    this.changeMessageGroup = [];
    this.lastInfoState = undefined;
  }

  private stringify(state: NetworkState): string {
    const since = this.lastNetworkChangeTimestamp;
    const timer =
      since !== undefined && this.isReachabilityNew(state)
        ? { timeSinceLastChangeMs: Date.now() - since }
        : undefined;
    return JSON.stringify({ ...describeNetworkState(state), ...timer });
  }

  private keepAsWritten(state: NetworkState): void {
    if (this.isReachabilityNew(state)) this.lastNetworkChangeTimestamp = Date.now();
    this.lastNetworkChangeState = state;
  }

  private isReachabilityNew({ internetReachable }: NetworkState): boolean {
    return internetReachable !== this.lastNetworkChangeState?.internetReachable;
  }
}

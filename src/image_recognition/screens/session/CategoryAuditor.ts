import { Logger } from '@/services/host/hostModules';
import { runInDevMode } from '@/services/runInDevMode';

/** Writes audit lines of one category, each with a key by which a session's lines are found. */
export class CategoryAuditor {
  private auditKey = '';

  constructor(private readonly categoryKey: string) {}

  setAuditKey(key?: string): void {
    this.auditKey = key ?? '';
  }

  audit(message: string): void {
    if (!message) return;
    const prefix = this.auditKey ? `[${this.auditKey}] ` : '';
    runInDevMode(() => {
      // eslint-disable-next-line no-console
      console.log(`${prefix}[${this.categoryKey}] ${message}`);
    });
    try {
      Logger.audit(`${prefix}${message}`, this.categoryKey);
    } catch {
      // A failing log must not stop a survey, and there is no other place to report the failure.
    }
  }
}

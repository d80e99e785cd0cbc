/** How a score is put together, and what that means. */
export interface ConsolidationFormula {
  type: string;
  tip: string;
}

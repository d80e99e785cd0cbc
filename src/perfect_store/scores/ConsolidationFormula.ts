/** The name and the explanation of how a consolidated score is calculated. */
export interface ConsolidationFormula {
  type: string;
  tip: string;
}

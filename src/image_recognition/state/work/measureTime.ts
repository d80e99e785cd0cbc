export interface Measured<Result> {
  result: Result;
  durationMs: number;
}

export async function measureTime<Result>(
  operation: () => Promise<Result>,
): Promise<Measured<Result>> {
  const start = Date.now();
  const result = await operation();
  return { result, durationMs: Date.now() - start };
}

export async function measureTime<Result>(
  operation: () => Promise<Result>,
): Promise<{ result: Result; durationMs: number }> {
  const start = Date.now();
  const result = await operation();
  return { result, durationMs: Date.now() - start };
}

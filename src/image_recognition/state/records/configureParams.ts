/** A copy of the parameters in which the defaults stand for what is absent or null. */
export function configureParams<Params extends object, Defaults extends object>(
  params: Params | null | undefined,
  defaults: Defaults,
): Params & Defaults {
  const configured: Record<string, unknown> = { ...params };
  for (const [name, value] of Object.entries(defaults)) configured[name] ??= value;
  return configured as Params & Defaults;
}

export default function stopHost(): void {
  const id = globalThis.hostProcess?.pid;
  if (id) process.kill(-id);
}

export default function stopHost(): void {
  globalThis.hostProcess?.kill();
}

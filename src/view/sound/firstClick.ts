/** A click made on the spot, for the touches that come before any file has. */

/** A small wooden tap like the game's own click. */
export function makeClick(context: BaseAudioContext): AudioBuffer {
  const seconds = 0.12;
  const length = Math.round(seconds * context.sampleRate);
  const samples = Float32Array.from({ length }, (_, i) => {
    const time = i / context.sampleRate;
    const wood = Math.sin(2 * Math.PI * 1046.5 * time) * Math.exp(-time * 38);
    const stroke = Math.sin(2 * Math.PI * 4186 * time) * Math.exp(-time * 160) * 0.25;
    return 0.14 * (wood + stroke) * Math.min(1, time / 0.001) * (1 - i / length);
  });
  const buffer = context.createBuffer(1, length, context.sampleRate);
  buffer.copyToChannel(samples, 0);
  return buffer;
}

import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Sounding } from './synth.ts';

/** Enough for one small speaker. */
const KBIT = 32;
/** Decoders put a little silence before an MP3, so a loop goes on past its end: the player repeats a stretch from within. */
const LOOP_RUNS_ON_SECONDS = 0.2;

const ready = createMp3Encoder();

export async function toMp3({ samples, loop }: Sounding): Promise<Uint8Array> {
  const encoder = await ready; // there is one for all: from here on nothing may wait
  encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: 1, bitrate: KBIT });
  const parts = loop ? [samples, samples.subarray(0, RATE * LOOP_RUNS_ON_SECONDS)] : [samples];
  // The encoder hands out the same memory again and again.
  const written = parts.map(part => encoder.encode([part]).slice());
  return Buffer.concat([...written, encoder.finalize()]);
}

import { createOggEncoder } from "wasm-media-encoders";

import type { Track } from "./synth";

/** A stereo file of the same bytes for the same sound. */
export async function ogg(sides: [Track, Track]): Promise<Buffer> {
  const encoder = await createOggEncoder();
  encoder.configure({ sampleRate: sides[0].rate, channels: 2, vbrQuality: 3 });
  // the encoder hands out the same memory again on the next call
  const body = Buffer.from(encoder.encode(sides.map(({ samples }) => samples)));
  return withoutSerial(Buffer.concat([body, Buffer.from(encoder.finalize())]));
}

/** The encoder numbers each stream at random, and every page carries the number under a checksum. */
function withoutSerial(file: Buffer): Buffer {
  for (let page = 0; page < file.length;) {
    const segments = file[page + 26];
    const lengths = file.subarray(page + 27, page + 27 + segments);
    const end = page + 27 + segments + lengths.reduce((sum, length) => sum + length, 0);
    file.writeUInt32LE(1, page + 14);
    file.writeUInt32LE(0, page + 22);
    file.writeUInt32LE(checksum(file.subarray(page, end)), page + 22);
    page = end;
  }
  return file;
}

function checksum(bytes: Buffer): number {
  let sum = 0;
  for (const byte of bytes) {
    sum ^= byte << 24;
    for (let bit = 0; bit < 8; bit++) sum = sum < 0 ? (sum << 1) ^ 0x04c11db7 : sum << 1;
  }
  return sum >>> 0;
}

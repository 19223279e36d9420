import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { headOn } from './sights.ts';

/** Somebody whose body tells how he sounds. */
export class Voice extends Component {
  /** As recordings are called: "oldMan". */
  of = '';
}

/** The voice of whoever is seen to speak; animals and things have none of their own. */
export function voiceAmong(speakers: readonly Node[]): string | undefined {
  const speaker = speakers.find(one => headOn(one)) ?? speakers[0];
  const [voice] = speaker?.all().flatMap(node => (node.live && node.get(Voice)) || []) ?? [];
  return voice?.of;
}

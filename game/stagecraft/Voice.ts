import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { headOn } from './sights.ts';

/** The voice of a person, which belongs to his body. */
export class Voice extends Component {
  /** Its name among the recordings: "oldMan". */
  of = '';
}

/** The voice of the first of these speakers who is seen. Animals and things have none of their own. */
export function voiceAmong(speakers: readonly Node[]): string | undefined {
  const speaker = speakers.find(one => headOn(one)) ?? speakers[0];
  const [voice] = speaker?.all().flatMap(node => (node.live && node.get(Voice)) || []) ?? [];
  return voice?.of;
}

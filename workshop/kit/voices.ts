// How everybody sounds: as his body does, unless the scene gives him another voice.

import { type MoodName, VOICES, type VoiceName } from '../../art/sound/voice.ts';
import type { Items } from '../../game/common/scene.ts';
import { ANYBODY, type Speakers } from '../../game/stagecraft/deeds.ts';
import type { Actor } from './figure.ts';
import type { Thing, Voice } from './scene.ts';

/** Animals and things have none. */
export function voiceOf(who: Actor): VoiceName | undefined {
  const kind = 'body' in who ? who.body.kind : undefined;
  return kind && kind in VOICES ? (kind as VoiceName) : undefined;
}
export const voiceIn = ({ art, figure }: Thing): VoiceName | undefined =>
  figure ? voiceOf(figure.recipe) : art?.voice;

/** All voices in a scene, each with the name of the person, and again with that of every group he is in. */
function bodiesIn(scenery: Items): (readonly [name: string, voice: VoiceName])[] {
  return (Object.entries(scenery) as [string, Thing][]).flatMap(([key, thing]) => {
    const name = thing.place.name ?? key;
    const own = voiceIn(thing);
    const inside = bodiesIn((thing.parts ?? {}) as Items);
    return [...(own ? [[name, own] as const] : []), ...inside, ...inside.map(([, voice]) => [name, voice] as const)];
  });
}

interface Heard {
  readonly voice?: VoiceName;
  readonly mood?: MoodName;
}
/** The voice of each bubble. People who share one keep their own; but a voice that none of them has is meant for all. */
export function voicesFor(
  level: number,
  bubbles: Readonly<Record<string, Heard>>,
  speakers: Speakers,
  scenery: Items,
): Readonly<Record<string, Voice>> {
  const bodies = bodiesIn(scenery);
  const voices = Object.entries(bubbles).map(([bubble, { voice: given, mood }]): [string, Voice] => {
    const who = speakers[bubble]!;
    const isAnybodys = who.includes(ANYBODY);
    const others = [...new Set(bodies.flatMap(([name, voice]) => (isAnybodys || who.includes(name) ? voice : [])))];
    const voice = given ?? others[0];
    if (!voice) throw new Error(`level ${level} doesn't say which \`voice\` is heard in the bubble "${bubble}"`);
    const isShared = isAnybodys || (others.length > 1 && others.includes(voice));
    return [bubble, { voice, ...(mood && { mood }), ...(isShared && { others }) }];
  });
  return Object.fromEntries(voices);
}

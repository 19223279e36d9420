// The talk of a level: one line at a time in each plate, held as long
// as it takes to read, and cut short by whoever has more to say.

import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import type { VoiceOf } from '../common/level/sounds.ts';
import { goOn, homeOf, lookRound, place, type Surroundings } from './bubbles.ts';
import { write } from './talk.ts';
import { voiceAmong } from './Voice.ts';

/** The part of a level that talk needs. */
export interface Talkative extends Surroundings {
  wait(seconds: number): Promise<void>;
  playSound(name: string, voice?: VoiceOf): void;
  stopLevelSound(name: string): void;
  /** A line that stays on the screen until somebody else speaks. */
  isQuestion(line: string): boolean;
  /** The player knows all this, and would like to go on. */
  readonly isHurried: boolean;
}

/** A line can have been read after this share of its time. Before that no other one takes its place, unless a step needs it. */
const READ = 0.6;
const HURRY = 12;
/** People take their pose as they begin to speak: a bubble chooses its place then, before it is seen. */
const POSE_SECONDS = 0.05;
export const TALK_FADE_SECONDS = 0.15;
/** How often a bubble looks round for somebody who has come under it. */
const LOOK_SECONDS = 0.5;

interface SpokenLine {
  /** More of the same speech follows. */
  readonly hasNext: boolean;
  /** When it can have been read, and when it is over whatever happens, in seconds of the play. */
  readonly readAt: number;
  readonly overAt: number;
  /** Lets the story go on while the line is still to be read. */
  goOn(): void;
  /** Ends the line; cut short, its sound ends as well. */
  end(early?: boolean): void;
  /** The rest of its time, when it can have been read. */
  rest?: Tween<Node>;
}

export class Speech {
  /** More of the same speech follows the next line. */
  hasNext = false;
  readonly #level: Talkative;
  readonly #lines = new Map<Node, SpokenLine>();
  /** All plates that were used, and when each of them looks round again. */
  readonly #plates = new Map<Node, number>();
  #wish: object | undefined;
  /** Seconds of the play so far, and when the last line that had to make way can have been read. */
  #now = 0;
  #readAt = 0;
  /** The sound of the last line that was said aloud. */
  #voice = '';

  constructor(level: Talkative) {
    this.#level = level;
  }

  get isGoingOn(): boolean {
    return this.#lines.size > 0;
  }

  /** Ends with the line, or when another one cuts it short. */
  async say(plate: Node, text: string, sound: string, hold: number, others: readonly Node[] = []): Promise<void> {
    const { hasNext } = this;
    const speakers = this.#level.speakersIn(plate.name);
    this.hasNext = false;
    const wish = (this.#wish = {});
    while (this.#readAt > this.#now) {
      await this.#level.wait(this.#readAt - this.#now);
      if (wish !== this.#wish) return; // somebody else had something to say meanwhile
    }
    for (const other of [plate, ...others]) {
      if (other !== plate) other.active = false;
      this.#lines.get(other)?.end(true);
    }
    for (const node of this.#level.scenery.all()) if (node.live) node.get(Skeleton)?.lookRound();
    this.#plates.set(plate, this.#now + TALK_FADE_SECONDS + LOOK_SECONDS);
    plate.active = true;
    plate.stopTweens();
    plate.opacity = 0;
    write(plate, text);
    const seconds = Number(hold);
    const readAt = this.#now + TALK_FADE_SECONDS + seconds * READ;
    await new Promise<void>(resolve => {
      const line: SpokenLine = {
        hasNext,
        readAt,
        overAt: readAt + seconds + 1,
        goOn: () => {
          this.#readAt = Math.max(this.#readAt, readAt);
          resolve();
        },
        end: early => {
          this.#lines.delete(plate);
          if (early && this.#voice === sound) this.#silence();
          resolve();
        },
      };
      this.#lines.set(plate, line);
      tween(plate)
        .wait(POSE_SECONDS)
        .call(() => place(plate, this.#level, speakers))
        .to(TALK_FADE_SECONDS - POSE_SECONDS, { opacity: 255 })
        .call(() => this.#speakAloud(sound, speakers))
        .wait(seconds * READ)
        .call(() => {
          if (this.#level.isQuestion(sound)) return line.end();
          line.rest = tween(plate)
            .wait(seconds * (1 - READ))
            .to(TALK_FADE_SECONDS, { opacity: 0 })
            .call(() => line.end(line.rest!.speed > 1))
            .start();
        })
        .start();
    });
  }

  /** One voice at a time: who begins to speak silences the other. */
  #speakAloud(sound: string, speakers: readonly Node[]): void {
    this.#silence();
    if (!sound || this.#level.isHurried) return;
    this.#voice = sound;
    this.#level.playSound(sound, () => voiceAmong(speakers));
  }
  #silence(): void {
    if (this.#voice) this.#level.stopLevelSound(this.#voice);
    this.#voice = '';
  }

  /** Once what is said now can have been read. Whoever has more to say is not interrupted. */
  interject(plate: Node, text: string, sound: string, seconds: number, others?: readonly Node[]): void {
    if ([...this.#lines.values()].some(({ hasNext }) => hasNext)) return;
    this.letRead();
    this.say(plate, text, sound, seconds, others);
  }
  /** Nothing else is said before what is said now can have been read. */
  letRead(): void {
    this.#readAt = Math.max(this.#readAt, ...[...this.#lines.values()].map(({ readAt }) => readAt));
  }

  /** Talk keeps nobody: whoever touches something goes on at the last line of a speech, and need not hear all of the others. */
  update(seconds: number, isAsked: boolean): void {
    this.#now += seconds;
    for (const [plate, looksAt] of this.#plates)
      if (plate.live && plate.opacity > 0) this.#keep(plate, looksAt, seconds);
    for (const [plate, line] of this.#lines) {
      if (!plate.active) this.#readAt = 0;
      if (!plate.active || this.#now > line.overAt) line.end();
      else if (!isAsked) continue;
      else if (!line.hasNext) line.goOn();
      else if (line.rest) line.rest.speed = HURRY;
    }
  }

  /** A bubble goes with its speaker. */
  #keep(plate: Node, looksAt: number, seconds: number): void {
    goOn(plate, this.#level, seconds);
    if (this.#now < looksAt) return;
    this.#plates.set(plate, this.#now + LOOK_SECONDS);
    lookRound(plate, this.#level);
  }

  /** Everybody is silent, and nobody waits for the end of a line any more. */
  forget(): void {
    this.#silence();
    this.#lines.clear();
    this.#wish = undefined;
    this.hasNext = false;
    this.#readAt = 0;
  }
  /** Where the plates belong now. Call the answer to have none of them seen, and each of them there again. */
  remember(): () => void {
    const homes = [...this.#plates.keys()].map(plate => [plate, homeOf(plate)] as const);
    return () => {
      for (const plate of this.#plates.keys()) plate.active = false;
      for (const [plate, home] of homes) plate.position = home;
    };
  }
}

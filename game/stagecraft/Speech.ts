// Says the lines of a level: one at a time on each plate (a talk bubble or the message box), for as long as it takes to read. A new
// line cuts the old one short once that can have been read.

import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import type { VoiceOf } from '../common/level/sounds.ts';
import { homeOf, lookRound, place, type Surroundings, takeAlong } from './bubbles.ts';
import { headOn } from './sights.ts';
import { write } from './talk.ts';
import { voiceAmong } from './Voice.ts';

/** The part of a level that talk needs. */
interface Talkative extends Surroundings {
  wait(seconds: number): Promise<void>;
  playSound(name: string, voice?: VoiceOf): void;
  stopLevelSound(name: string): void;
  /** A line that stays on the screen until somebody else speaks. */
  isQuestion(line: string): boolean;
  /** Known talk runs fast now (`SkipKnown`), and nobody says it aloud. */
  readonly isHurried: boolean;
}

/** A line can have been read after this share of its time. */
const READ = 0.6;
/** How long it takes at least to read a line that is held for so many seconds. */
export const readingTime = (hold: number): number => TALK_FADE_SECONDS + hold * READ;
/** How many times faster the rest of a line that can have been read goes by when a touch waits. */
const HURRY = 12;
/** People take their pose as they begin to speak: a bubble chooses its place then, before it is seen. */
const POSE_SECONDS = 0.05;
export const TALK_FADE_SECONDS = 0.15;
/** Seconds between two looks whether a bubble covers somebody's face by now. */
const LOOK_SECONDS = 0.5;

interface SpokenLine {
  /** Another line of the same speech follows. */
  readonly hasNext: boolean;
  /** When it can have been read, in seconds of the play. */
  readonly readAt: number;
  /** When it ends at the latest, whatever has happened to its plate. */
  readonly overAt: number;
  /** Lets the story go on though the line stays on the screen. */
  goOn(): void;
  /** The story has gone on, and whoever was seen to speak has left since. */
  readonly isOrphaned: boolean;
  /** Ends the line; cut short, its sound ends as well. */
  end(early?: boolean): void;
  /** The movement that takes the line away once it can have been read. */
  rest?: Tween<Node>;
}

export class Speech {
  /** Set before `say`: another line of the same speech follows that one. */
  hasNext = false;
  readonly #level: Talkative;
  readonly #lines = new Map<Node, SpokenLine>();
  /** All plates that were used, and when each of them looks round again. */
  readonly #plates = new Map<Node, number>();
  /** Stands for the last call of `say`: an earlier one that still waits is given up. */
  #latestCall: object | undefined;
  /** Seconds of the play so far. */
  #now = 0;
  /** Nothing new is said before this time, as a line is still to be read. */
  #readAt = 0;
  /** The sound of the last line that was said aloud. */
  #voice = '';

  constructor(level: Talkative) {
    this.#level = level;
  }

  get isGoingOn(): boolean {
    return this.#lines.size > 0;
  }

  /** Says a line on a plate, and hides the `others`. Resolves when the line ends, or when another one cuts it short. */
  async say(plate: Node, text: string, sound: string, hold: number, others: readonly Node[] = []): Promise<void> {
    const { hasNext } = this;
    const speakers = this.#level.speakersIn(plate.name);
    this.hasNext = false;
    const call = (this.#latestCall = {});
    while (this.#readAt > this.#now) {
      await this.#level.wait(this.#readAt - this.#now);
      if (call !== this.#latestCall) return; // somebody has said something else meanwhile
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
    const readAt = this.#now + readingTime(seconds);
    let wasSeen = false;
    await new Promise<void>(resolve => {
      const line: SpokenLine = {
        hasNext,
        readAt,
        overAt: readAt + seconds + 1,
        goOn: () => {
          wasSeen ||= speakers.some(one => headOn(one));
          this.#readAt = Math.max(this.#readAt, readAt);
          resolve();
        },
        get isOrphaned() {
          return wasSeen && !speakers.some(one => headOn(one));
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

  /** Plays a line's sound in the speaker's voice, and silences the one before. */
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

  /** Says a remark when the line of now can have been read. It is left out in the middle of a speech. */
  interject(plate: Node, text: string, sound: string, seconds: number, others?: readonly Node[]): void {
    if ([...this.#lines.values()].some(({ hasNext }) => hasNext)) return;
    this.letRead();
    this.say(plate, text, sound, seconds, others);
  }
  /** Nothing new is said before the lines of now can have been read. */
  letRead(): void {
    this.#readAt = Math.max(this.#readAt, ...[...this.#lines.values()].map(({ readAt }) => readAt));
  }

  /**
   * Every frame. When a touch waits, the story goes on at the last line of a speech though that is still to be read, and the lines
   * before it go away as soon as they can have been read. When its speaker leaves meanwhile, his words go with him.
   */
  update(seconds: number, isTouchWaiting: boolean): void {
    this.#now += seconds;
    for (const [plate, looksAt] of this.#plates)
      if (plate.live && plate.opacity > 0) this.#keep(plate, looksAt, seconds);
    for (const [plate, line] of this.#lines) {
      if (line.isOrphaned) plate.active = false;
      if (!plate.active) this.#readAt = 0;
      if (!plate.active || this.#now > line.overAt) line.end();
      else if (!isTouchWaiting) continue;
      else if (!line.hasNext) line.goOn();
      else if (line.rest) line.rest.speed = HURRY;
    }
  }

  /** Keeps a bubble beside its speaker, and off faces. */
  #keep(plate: Node, looksAt: number, seconds: number): void {
    takeAlong(plate, this.#level, seconds);
    if (this.#now < looksAt) return;
    this.#plates.set(plate, this.#now + LOOK_SECONDS);
    lookRound(plate, this.#level);
  }

  /** For a revive: all lines end, and whoever waited for them never goes on. */
  forget(): void {
    this.#silence();
    this.#lines.clear();
    this.#latestCall = undefined;
    this.hasNext = false;
    this.#readAt = 0;
  }
  /** Remembers where the plates belong. Returns a function that hides them all and puts them back there. */
  remember(): () => void {
    const homes = [...this.#plates.keys()].map(plate => [plate, homeOf(plate)] as const);
    return () => {
      for (const plate of this.#plates.keys()) plate.active = false;
      for (const [plate, home] of homes) plate.position = home;
    };
  }
}

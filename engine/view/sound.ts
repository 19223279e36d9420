// Sounds of a page. Browsers keep a page quiet until it is touched, and a hidden page keeps itself quiet.

import { type Clip, type Playing, type Speaker, silence } from '../audio.ts';

/** Loops run on past their end, so what is repeated lies within the file: it starts here and lasts whole seconds. */
const LOOP_START_SECONDS = 0.1;
/** Decoders put silence before a clip. Its sound begins with the first sample above this. */
const AUDIBLE = 0.02;
/** Changes take this long, or they click. */
const FADE_SECONDS = 0.01;
/** The tap that wakes a page is heard although its sound was asked for a moment earlier. */
const FRESH_MS = 300;

const TOUCHES = ['pointerup', 'touchend', 'mousedown', 'keydown', 'click'];

interface Recording extends Clip {
  readonly buffer: AudioBuffer;
  readonly begins: number;
}

/** The page's device; in a browser without one the game plays in silence. */
export function webSpeaker(): Speaker {
  speaker ??= 'AudioContext' in globalThis ? open() : silence;
  return speaker;
}
let speaker: Speaker | undefined;

/** Of decoded sounds: they are decoded before the device is open. */
const RATE = 44_100;

/** The device is opened by the first touch: nothing is heard before it, and the page stands still while it opens. */
function open(): Speaker {
  const waiting = new Set<Sound>();
  let output: GainNode | undefined;
  let isMute = false;
  let isReady = () => {};
  const ready = new Promise<void>(resolve => {
    isReady = resolve;
  });

  const device = (): GainNode | undefined => {
    if (output || isMute) return output;
    let context: AudioContext;
    try {
      context = new AudioContext();
    } catch (error) {
      console.warn('the game plays in silence:', error);
      isMute = true;
      return undefined;
    }
    output = context.createGain();
    output.connect(context.destination);
    const look = () => {
      if (context.state !== 'running') return;
      isReady();
      for (const sound of waiting) sound.wake();
      waiting.clear();
    };
    context.addEventListener('statechange', look);
    look();
    return output;
  };
  const wake = () => {
    if (document.hidden) return;
    const context = device()?.context as AudioContext | undefined;
    context?.resume().catch(() => {}); // refused? The next touch asks again
  };
  const turn = () => {
    if (!output) return;
    const context = output.context as AudioContext;
    fade(output, document.hidden ? 0 : 1);
    if (document.hidden)
      setTimeout(() => document.hidden && context.suspend().catch(() => {}), 5 * FADE_SECONDS * 1000);
    else wake();
  };
  for (const touch of TOUCHES) addEventListener(touch, wake, { capture: true, passive: true });
  document.addEventListener('visibilitychange', turn);

  return {
    ready,
    async decode(bytes) {
      const buffer = await new OfflineAudioContext(1, 1, RATE).decodeAudioData(bytes);
      const first = buffer.getChannelData(0).findIndex(sample => Math.abs(sample) > AUDIBLE);
      const recording: Recording = { buffer, seconds: buffer.duration, begins: Math.max(0, first) / buffer.sampleRate };
      return recording;
    },
    play(clip, options) {
      const output = device();
      return output ? new Sound(clip as Recording, options, output, waiting) : silence.play(clip, options);
    },
  };
}

/** Changes a volume from wherever it is now. */
function fade(gain: GainNode, volume: number): void {
  gain.gain.setTargetAtTime(volume, gain.context.currentTime, FADE_SECONDS / 5);
}

/** A clip that plays. While the device sleeps, loops wait for it, and the time of others passes unheard. */
class Sound implements Playing {
  readonly #gain: GainNode;
  readonly #loopEnd: number;
  #volume: number;
  /** The place in the file where it last started, and when that was by the device's clock. */
  #place: number;
  #started = 0;
  #source: AudioBufferSourceNode | undefined;
  #asked = 0;
  #unheard: ReturnType<typeof setTimeout> | undefined;
  #state: 'playing' | 'paused' | 'over' = 'playing';

  constructor(
    private readonly recording: Recording,
    private readonly options: { loop: boolean; volume: number; onEnd?: () => void },
    output: GainNode,
    private readonly waiting: Set<Sound>,
  ) {
    const { seconds, begins } = recording;
    this.#loopEnd = seconds < 1 ? seconds : LOOP_START_SECONDS + Math.floor(seconds);
    this.#place = options.loop ? Math.min(begins, LOOP_START_SECONDS) : begins;
    this.#volume = options.volume;
    this.#gain = output.context.createGain();
    this.#gain.gain.value = options.volume;
    this.#gain.connect(output);
    this.#start();
  }

  setVolume(volume: number): void {
    this.#volume = volume;
    if (this.#state === 'playing') fade(this.#gain, volume);
  }

  stop(): void {
    if (this.#state === 'over') return;
    this.#halt();
    this.#state = 'over';
  }

  pause(): void {
    if (this.#state !== 'playing') return;
    this.#halt();
    this.#state = 'paused';
  }

  resume(): void {
    if (this.#state !== 'paused') return;
    this.#state = 'playing';
    fade(this.#gain, this.#volume);
    this.#start();
  }

  /** The device has woken up. */
  wake(): void {
    if (!this.options.loop && performance.now() - this.#asked > FRESH_MS) return; // too late for it
    clearTimeout(this.#unheard);
    this.#sound();
  }

  #start(): void {
    if (this.#gain.context.state === 'running') {
      this.#sound();
      return;
    }
    this.waiting.add(this);
    this.#asked = performance.now();
    if (!this.options.loop) {
      this.#unheard = setTimeout(() => this.#end(), (this.recording.seconds - this.#place) * 1000);
    }
  }

  #sound(): void {
    const { context } = this.#gain;
    const source = new AudioBufferSourceNode(context, {
      buffer: this.recording.buffer,
      loop: this.options.loop,
      loopStart: LOOP_START_SECONDS,
      loopEnd: this.#loopEnd,
    });
    source.connect(this.#gain);
    source.onended = () => this.#end();
    source.start(0, this.#place);
    this.#source = source;
    this.#started = context.currentTime;
  }

  #halt(): void {
    this.waiting.delete(this);
    clearTimeout(this.#unheard);
    if (!this.#source) return;
    const now = this.#gain.context.currentTime;
    this.#place += now - this.#started;
    const beyond = this.#place - this.#loopEnd;
    if (this.options.loop && beyond > 0) {
      this.#place = LOOP_START_SECONDS + (beyond % (this.#loopEnd - LOOP_START_SECONDS));
    }
    fade(this.#gain, 0);
    this.#source.onended = null;
    this.#source.stop(now + FADE_SECONDS);
    this.#source = undefined;
  }

  #end(): void {
    this.waiting.delete(this);
    this.#state = 'over';
    this.options.onEnd?.();
  }
}

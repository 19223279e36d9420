/*
 * Says for fifteen tools where each goes, which others must come first, and what appears or
 * vanishes on his head. The base class is handed this table and the faces he makes; what it can't
 * express, the change of hairstyle, is done by small callbacks that meet in one method.
 */
import type scene from './Level-27338.scene.ts';
import { ToolTrayLevelBase } from './ToolTrayLevelBase.ts';

/** How he takes it. */
const FACES = {
  1: 'bliss',
  3: 'amazed',
  5: 'worried',
  6: 'amazed',
  7: 'bliss',
  10: 'worried',
  11: 'sly',
  12: 'worried',
  14: 'sly',
  15: 'amazed',
} as const;

/** A head that shines is washed with fifteen things, until it shines again. */
export default class Level27338 extends ToolTrayLevelBase<typeof scene> {
  protected override readonly watcher = { who: 'nan2', faces: FACES } as const;
  /**
   * The after lists form one chain, 3, 5, 6, 4, 7, 8, 9, 13, 11, 12, 15, with 1, 2 and 10 beside
   * it. Tool 14 waits for 15 and for those three, so it comes last.
   */
  protected readonly tools = {
    1: { onto: 'hair_box', rubs: true, shows: ['soul'] },
    2: { onto: 'hair_box', after: [8], rubs: true, shows: ['gloss'] },
    3: { onto: 'hair_box', rubs: true, shows: ['guazi'], hides: ['flies'] },
    4: { onto: 'hair_box', after: [6], rubs: true, shows: ['lather'], hides: ['fizz'] },
    5: { onto: 'hair_box', after: [3], rubs: true, shows: ['soda'] },
    6: { onto: 'hair_box', after: [5], rubs: true, shows: ['fizz'], hides: ['soda'] },
    7: { onto: 'hair_box', after: [4], rubs: true, shows: ['peak'] },
    8: {
      onto: 'hair_box',
      after: [7],
      rubs: true,
      shows: ['wet'],
      hides: ['lather', 'peak', 'guazi'],
      does: () => this.#wears('hair_base'),
    },
    9: {
      onto: 'hair_box',
      after: [4],
      ruinsBefore: [8],
      rubs: true,
      hides: ['wet', 'gloss', 'soul'],
      // The dryer is let in from 4 on, though 8 must come before it. With the foam still in,
      // isDone(8) is false and his hair stays as it was.
      does: () => this.isDone(8) && this.#wears('dry'),
    },
    10: { onto: 'hair_box', after: [9], rubs: true },
    11: { onto: 'hair_box', after: [13], rubs: true },
    12: { onto: 'hair_box', after: [11], shows: ['clip'] },
    13: { onto: 'hair_box', after: [9], rubs: true, does: () => this.#wears('soft') },
    14: { onto: 'hair_box', after: [1, 2, 10, 15], rubs: true, shows: ['gloss'], does: () => this.#wears('hair') },
    15: { onto: 'hair_box', after: [12], rubs: true, hides: ['clip'], does: () => this.#wears('curls') },
  } as const;

  #wears(hair: 'hair' | 'hair_base' | 'dry' | 'soft' | 'curls'): void {
    // The wanted style stands in both lists, so this relies on change hiding before it shows.
    this.change('nan2', { hides: ['hair', 'hair_base', 'dry', 'soft', 'curls'], shows: [hair] });
  }
}

import { expect, test } from 'vitest';
import { person } from '../../../art/index.ts';
import { tryLevel } from '../../../player/trial.ts';
import { figure } from '../../../workshop/kit/index.ts';
import { FallingPropsLevelBase } from './FallingPropsLevelBase.ts';
import { fallingPropsScene } from './fallingProps.scene.ts';

const sceneOf = (things: string) =>
  fallingPropsScene({
    id: 1,
    name: '',
    title: '',
    bubbles: { talk: { at: [0, 200], who: '', voice: 'woman' } },
    lines: { spoilt: ['talk', 'too late'] },
    counts: '',
    good: ['icon:books'],
    bad: ['bed'],
    rule: '',
    run: [[things, 5], { gives: { left: '1', right: '2' }, takes: ['right'] }],
    steps: [{ id: 1, tips: '' }],
    failTips: '',
    role: figure(person('girl'), { at: [0, 0] }),
    events: {},
    end: {},
    game: {},
  });

/** All comes down on the left of the role, who stands in the middle. */
const run = async (things: string, helps: readonly [number, number]) => {
  class Level extends FallingPropsLevelBase<ReturnType<typeof sceneOf>> {
    protected override readonly flight = {
      lanes: [-145, -145, -145],
      from: 800,
      to: 105,
      out: -854,
      seconds: 1,
      outSeconds: 0.5,
    } as const;
    protected readonly stages = [];
    protected override readonly helps = helps;
    protected showStage(): void {}
    heard: string[] = [];
    protected override hear(line: string) {
      this.heard.push(line);
      super.hear(line);
    }
  }
  const { player, level, leave } = await tryLevel(sceneOf(things), Level);
  await player.tap('nv_box');
  await player.wait(5.5);
  const { heard, currentWeight } = level as Level;
  leave();
  return { warnings: heard.filter(line => line === 'spoilt').length, value: currentWeight };
};

test.each([
  ['what is missed is told once to be the end of it', '++', [0, 0], { warnings: 1, value: 0 }],
  ['good things are caught by those beside the role', '++', [70, 0], { warnings: 0, value: 10 }],
  ['bad things are not', '--', [70, 0], { warnings: 0, value: 0 }],
] as const)('%s', async (_, things, helps, result) => {
  expect(await run(things, helps)).toEqual(result);
});

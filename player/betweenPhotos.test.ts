import { expect, test } from 'vitest';
import { person } from '../art/index.ts';
import { ZovivLevelBase } from '../game/stagecraft/ZovivLevelBase.ts';
import { figure, picture } from '../workshop/kit/scene.ts';
import { story } from '../workshop/kit/story.ts';
import { Between } from './betweenPhotos.ts';
import { pass } from './play.ts';
import { tryLevel } from './trial.ts';

const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {},
  game: {
    he: figure(person('man'), { at: [0, -400] }),
    hammer: picture('icon:hammer', { at: [200, -200], size: 100, hidden: true }),
  },
});

test.each([
  ['somebody leaves upside down', ['stands', 'upside down', 'gone'], 'he'],
  ['somebody passes by', ['gone', 'stands', 'gone'], 'he'],
  ['a tool is at work', ['stands', 'hammers', 'stands'], 'hammer'],
  ['somebody has come, as the next photograph shows', ['gone', 'stands', 'stands'], undefined],
] as const)('%s', async (_, [before, meanwhile, after], who) => {
  const { level, leave } = await tryLevel(scene, class extends ZovivLevelBase {});
  await pass(0.1);
  const { he, hammer } = Object.fromEntries((level as ZovivLevelBase).dict);
  const between = new Between<string>();
  const arrange = (how: string) => {
    Object.assign(he!, { active: how !== 'gone', scaleY: how === 'upside down' ? -1 : 1 });
    hammer!.active = how === 'hammers';
  };
  arrange(before);
  between.end(level.node);
  arrange(meanwhile);
  between.watch(level.node, () => meanwhile);
  arrange(after);
  expect(between.end(level.node)?.who).toBe(who);
  leave();
});

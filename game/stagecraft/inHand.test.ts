/*
 * Checks how a thing looks while it is carried, and that the scene is itself again afterwards.
 * `carry` drags a thing to the wall, lets the test look while it is still held, waits until the
 * hand is empty and returns the level, which the test has to leave. The last test also drops the
 * knife on the girl and reads her `GIVEN` slot.
 */
import { expect, test } from 'vitest';
import { person } from '../../art/index.ts';
import { GIVEN } from '../../engine/figure/slot.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { tryLevel } from '../../player/trial.ts';
import { carried } from '../../workshop/kit/boxes.ts';
import { area, component, figure, group, picture } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { heldIn } from './inHand.ts';
import { StepLevel } from './StepLevel.ts';
import { drawnAt } from './seenAt.ts';
import type { Handling } from './uses.ts';

const man = person('man', { slots: { knife: { icon: 'kitchen-knife', at: 'handRight', size: 120 } } });
const girl = person('girl', { slots: { hat: { look: 'strawHat', hidden: true } } });

class Level extends StepLevel {
  /**
   * Both boxes are made without a picture, so `takeUp` fills the hand with whatever `lifted` makes
   * vanish from the scene. `putBack` has to undo exactly that, or the scene would stay changed
   * after the flight home.
   */
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    girlBox: { uses: [], lifted: () => this.hide('girl' as never), putBack: () => this.show('girl' as never) },
    knifeBox: {
      uses: [],
      // The man stays live and only one slot goes to alpha 0, so `partsGoneFrom` copies that part
      // alone. Hiding the whole girl leads to `twinOf` instead, which copies everything in her
      // node.
      lifted: () => this.figure('man' as never).setSlot('knife', 0),
      putBack: () => this.figure('man' as never).setSlot('knife', 1),
    },
  };
  override onLevelReady(): void {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('things'));
    this.figure('girl' as never).setSlot('hat', 1); // she was given it
    this.state = 'waitTouch';
  }
}

/**
 * The wall comes after the things and the apple sits inside a masked window, so an apple drawn in
 * its usual place would be covered at [0, 200].
 */
const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {},
  steps: [{ id: 1, tips: '拖动刀给女孩', takes: 'knifeBox', onto: 'her' }],
  game: {
    man: figure(man, { at: [-200, -300], scale: 0.6 }),
    girl: figure(girl, { at: [200, -300], scale: 0.5 }),
    her: area([120, 200], { at: [200, -200] }),
    things: group({
      window: area(
        [120, 120],
        { at: [0, -500], has: [component('Mask', {})] },
        { apple: carried('icon:red-apple', { size: 100 }) },
      ),
      girlBox: carried(undefined, { at: [200, -180], size: [120, 240] }),
      knifeBox: carried(undefined, { at: [-240, -200], size: [90, 90] }),
    }),
    wall: picture('curtains', { at: [0, 200], size: 400 }),
  },
});

/** Carries a thing over the wall and lets it go. Returns what `look` sees while it is in the hand there. */
async function carry<Seen>(thing: string, look: (held: Node, level: Level) => Seen) {
  const { level, player, leave } = await tryLevel(scene, Level);
  let seen: Seen | undefined;
  await player.drag(thing as never, [0, 200], () => {
    // Has to be read during the drag: once the thing is home its `drawnUnder` is cleared and
    // `heldIn` finds nothing.
    seen = look(heldIn(level.node)!, level as Level);
    return true;
  });
  // A thing flying home still counts as held, so the flight needs time to end before the next
  // check.
  await player.wait(2);
  expect(heldIn(level.node)).toBeUndefined();
  return { seen: seen!, level: level as Level, leave };
}

/**
 * A slot can have an alpha above 0 and still draw nothing, so one without a shape is left out.
 */
const shownOn = (figure: Skeleton) =>
  figure.pose()!.slots.flatMap(slot => (figure.alphaOf(slot) > 0 && slot.shape ? [slot.name] : []));
/**
 * Gives undefined where no figure is inside, in spite of the `!`; the girl's test relies on that
 * once her likeness is destroyed.
 */
const figureIn = (node: Node) => node.all().flatMap(part => part.get(Skeleton) ?? [])[0]!;

test('what the hand holds is seen over what stands before its window, until it is home', async () => {
  const topmost = (level: Level) => drawnAt(level.named('game'), level.named('wall').worldMiddle)?.node.name;
  const { seen, level, leave } = await carry('apple', (_, level) => topmost(level));
  expect([seen, topmost(level)]).toEqual(['apple', 'wall']);
  leave();
});

test('somebody is carried as large as she stood, with what she was given, and is back in her place', async () => {
  const { seen, level, leave } = await carry('girlBox', held => {
    const her = figureIn(held);
    // The copy hangs under `girlBox`, so its own scale says little; the world matrix shows how
    // large it really appears.
    return { scale: her.node.worldMatrix[0], shown: shownOn(her) };
  });
  const girl = level.named('girl');
  expect(seen.scale).toBeCloseTo(girl.worldMatrix[0]);
  // The hat starts hidden and is put on in `onLevelReady`, so a copy of her first look would lack
  // it.
  expect(seen.shown).toContain('hat');
  expect([girl.active, figureIn(level.named('girlBox'))]).toEqual([true, undefined]);
  leave();
});

test('what is taken from somebody is what he held, without his fingers, and stays with whom it is given to', async () => {
  const { seen, leave } = await carry('knifeBox', held => {
    const figure = figureIn(held);
    const parts = figure.pose()!.slots.filter(slot => figure.alphaOf(slot) > 0 && slot.shape);
    // `leaveFingers` keeps the parts whose bone file starts with "held" and rests the others, so a
    // finger left in the copy would add a second pair here.
    return parts.map(({ name, bone }) => [name, bone.file.name]);
  });
  expect(seen).toEqual([['knife', 'heldR']]);
  leave();
  // `carry` let the knife go over the wall, so giving it to her needs a fresh trial.
  const { level, player, leave: end } = await tryLevel(scene, Level);
  await player.drag('knifeBox' as never, 'her' as never);
  await player.wait(1);
  expect((level as Level).named('girl').get(Skeleton)!.shownAlpha(GIVEN)).toBe(1);
  end();
});

// Two look alike, and a magnifying glass shows who they are.

import { drawUi } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  button,
  component,
  disguise,
  type Frame,
  figure,
  group,
  type LevelScene,
  lookingGlass,
  picture,
  type Said,
  type Story,
  shelf,
  story,
  tipRow,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** The looks are called as in the level's code: the one to pick, and the other. */
type TrueLook = 'animation2' | 'animation3';
/**
 * The position counts: step and place in the tuple name the line, so the third text of step 2
 * becomes "2_3".
 */
type Four = readonly [onePicked: string, other: string, judgedRight: string, judgedWrong: string];

interface PairStep {
  /** Both, for everybody to see. */
  readonly seen: Actor;
  /** The one to pick, and the other one. */
  readonly right: Actor;
  readonly other: Actor;
  /** Their words: uncovered as the one to pick, or as the other; after a right verdict, after a wrong one. */
  readonly says: Four;
  readonly tip: string;
}

interface Inspection extends Omit<Story<Items, never, never>, 'game' | 'bubbles' | 'lines'> {
  readonly place: Art;
  /** "animation2" is how he takes a loss. */
  readonly host: Actor<'animation' | 'animation2', string>;
  /**
   * Their order numbers them from 1, and groups, areas, lines, cards and tips share that number.
   */
  readonly steps: readonly PairStep[];
  /** The host's first words. */
  readonly start: string;
  readonly win: string;
  readonly lose: string;
}

type Bubbles = 'talk1' | 'talk2' | 'talk3';
/**
 * The area key accepts whatever number is written, so "area9_left" passes the type check even with
 * three steps.
 */
type PairParts = Frame<Bubbles> & {
  readonly [N in
    | 'huangshang'
    | 'shou'
    | 'viewNode'
    | 'glassBox'
    | 'choose1'
    | 'choose2'
    | 'choose3'
    | `area${number}_${'left' | 'right'}`]: Item;
};

const GROUND = -335;
/**
 * Used with both signs for figures, areas, bubbles and buttons, so that they stay in line with
 * their person. Below 125 the two areas, each 250 wide, would overlap.
 */
const ASIDE = 185;
const LENS = 200;
const BUTTON = [200, 88] as const;

/**
 * Turns the steps into numbered parts and hands them to `story` with the host, the glass and the
 * buttons. Which side holds the right one is not settled here: left and right get the same three
 * looks, and the data only names "animation2" as the right look of every step.
 */
export function pairInspection({
  place,
  host,
  steps,
  start,
  win,
  lose,
  ...rest
}: Inspection): LevelScene<PairParts, string> {
  const looks = steps.map(({ seen, right, other }) =>
    disguise<'animation' | TrueLook>({ animation: seen, animation2: right, animation3: other }),
  );
  // Called anew for each layer with the same places, so the pictures in both layers coincide.
  const pair = (i: number) => ({
    left: figure(looks[i]!, { at: [-ASIDE, GROUND] }),
    right: figure(looks[i]!, { at: [ASIDE, GROUND] }),
  });
  // One hidden group per step under a drawn mask. The two layers differ in `inverted`, and only
  // the first gets the areas, so each area exists once.
  const layer = (inverted: boolean, more: (step: number) => Items = () => ({})) =>
    group(
      Object.fromEntries(
        steps.map((_, i) => [`step${i + 1}`, group({ ...pair(i), ...more(i + 1) }, { hidden: true })]),
      ),
      { has: [component('Mask', { kind: 'drawn', inverted })] },
    );
  const areasOf = (step: number) => ({
    findArea: group({
      [`area${step}_left`]: area([250, 570], { at: [-ASIDE, GROUND + 305] }),
      [`area${step}_right`]: area([250, 570], { at: [ASIDE, GROUND + 305] }),
    }),
  });
  // The row is 700 wide and centred on 0: four steps get 175 each, with middles at -262.5, -87.5,
  // 87.5 and 262.5.
  const width = 700 / steps.length;
  // Only the second text, that of the other one, goes to the right bubble; the rest are said at
  // the left.
  const says = steps.flatMap(({ says }, i) =>
    says.map((text, kind): [string, Said<Bubbles>] => [`${i + 1}_${kind + 1}`, [kind === 1 ? 'talk3' : 'talk2', text]]),
  );
  // `rest` comes first, so the keys below win over whatever it brings.
  const scene = story({
    ...rest,
    bubbles: {
      talk1: { at: [-40, 215], who: 'huangshang', voice: 'man' },
      talk2: { at: [-ASIDE, GROUND + 530], who: 'left', voice: 'woman' },
      talk3: { at: [ASIDE, GROUND + 530], who: 'right', tail: 'right', voice: 'woman' },
    },
    lines: { start: ['talk1', start], win: ['talk1', win], lose: ['talk1', lose], ...Object.fromEntries(says) },
    data: {
      rightAnimName: Object.fromEntries(steps.map((_, i) => [i + 1, 'animation2'])),
      rows: steps.map(({ tip }, i) => tipRow(i + 1, tip)),
    },
    game: {
      place: picture(place),
      chairBackMaskLayer: layer(false, areasOf),
      chairFrontMaskLayer: layer(true),
      huangshang: figure(host, { at: [0, GROUND - 40], scale: 1.05 }),
      shelf,
      cards: group(
        Object.fromEntries(
          steps.map((_, i) => [
            `card${i + 1}`,
            picture(drawUi('card', width, 156), { at: [width * (i + 0.5) - 350, -566] }),
          ]),
        ),
      ),
      backNvLayer: group(
        Object.fromEntries(
          looks.map((look, i) => [`kept${i + 1}`, figure(look, { at: [width * (i + 0.5) - 350, -626], scale: 0.245 })]),
        ),
      ),
      chooseBtns: group(
        {
          choose1: button('选她', BUTTON, { at: [-ASIDE, 0] }),
          choose2: button('选她', BUTTON, { at: [ASIDE, 0] }),
          choose3: button('两个都选', BUTTON, { hidden: true }),
        },
        { at: [0, -405], hidden: true },
      ),
      glassBox: lookingGlass(LENS, [0, -130]),
      shou: picture('pointer', {
        at: [70, -260],
        size: 90,
        hidden: true,
        has: [component('NodeAnimation', { size: 12, seconds: 1 })],
      }),
    },
  });
  return withParts(scene);
}

// In the palace where nobody gets enough to eat, lunch is late, and eleven souls have gone to look for it.
// Eleven souls, and what each of them can't resist. The twelfth is yellow, and has eaten: it is the emperor's.

import { person, type RoleName } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { stairs } from './stairs.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Carried by what turns up later: the meal in each hand, which waits for that person's own step,
 * and the crown and drumstick that give the twelfth soul away after `win3`. The ghosts lack it,
 * since they hover from the start.
 */
const hidden = true;
/**
 * One component serves the eleven ghosts, the yellow guest and his crown, so a change of pace here
 * changes them all.
 */
const drifts = component('NodeAnimation', { motion: 'float', size: 10, seconds: 1.8 });
/**
 * Scales the figures only. The offsets that were fitted to this size are plain numbers: the ghost
 * 44 to the side and 152 up, the touch area 150 by 170 raised by 85, and `HEAD`. Change the scale
 * and those have to be fitted again.
 */
const SIZE = 0.36;
/**
 * Takes the options of `person` from its own signature, so it keeps up with that function. `acts`
 * and `slots` are left out because `starved` writes them itself, keyed by id, and a look that set
 * them would be overwritten. A `mood` is still accepted by the type but has no effect, as `asleep`
 * is set after the spread.
 */
type Look = Omit<NonNullable<Parameters<typeof person>[1]>, 'acts' | 'slots' | 'idle'>;

/** Somebody whose soul hovers over him until his thing is there. */
const starved = (id: number, role: RoleName, look: Look, [x, y]: readonly [number, number], meal: string) => ({
  [`sk${id}`]: figure(
    person(role, {
      ...look,
      mood: 'asleep',
      slots: { [`after_${id}`]: { icon: meal, at: 'handRight', size: 96, hidden } },
      acts: {
        animation: 'still',
        [`at_${id}`]: { motion: 'eat', mood: 'joy' },
        at_win: { motion: 'still', mood: 'shocked', hides: [`after_${id}`] },
      } as Record<string, object>,
    }),
    { at: [x, y], scale: SIZE },
  ),
  [`before_${id}`]: picture('icon:ghost', { at: [x + 44, y + 152], size: 54, opacity: 200, has: [drifts] }),
  [`who${id}`]: area([150, 170], { at: [x, y + 85] }),
});
/**
 * Where the feet of each row stand, 218 apart. `stairs` gets the same three numbers, so people and
 * steps move together, and ghosts, touch areas and name tags are reckoned from them too. The
 * bubble `talk3` takes its height from here, 96 + 172 = 268, but its x of -235 is copied from the
 * princess and must follow her by hand.
 */
const [BACK, MIDDLE, FRONT] = [96, -122, -340];
/** So far above somebody's feet is what he says. */
const HEAD = 172;

/** From the back to the front, as everybody in this palace knows them; their names lie above them all. */
const PEOPLE = [
  [9, 'princess', { hairColor: 'black' }, [-235, BACK], '看热闹公主', 'watermelon'],
  [2, 'consort', { color: 'sky' }, [-90, BACK], '命长妃', 'steaming-bowl'],
  [8, 'consort', { color: 'blue', hair: 'long' }, [55, BACK], '冷宫妃', 'shaved-ice'],
  [11, 'oldWoman', { wears: 'palace', color: 'brown' }, [195, BACK], '老嬷嬷', 'ginger-root'],
  [1, 'consort', { color: 'pink' }, [-270, MIDDLE], '元宝贵妃', 'dumpling'],
  [5, 'consort', { color: 'navy' }, [-90, MIDDLE], '慢半拍常在', 'hot-pepper'],
  [3, 'consort', { color: 'white' }, [90, MIDDLE], '照影嫔', 'bowl-with-spoon'],
  [6, 'consort', { color: 'purple' }, [270, MIDDLE], '木脸答应', 'lemon'],
  [7, 'consort', { color: 'green' }, [-200, FRONT], '独坐美人', 'garlic'],
  [4, 'consort', { color: 'orange' }, [0, FRONT], '话多贵人', 'candy'],
  [10, 'girl', { wears: 'palace', hair: 'buns', hairColor: 'black' }, [200, FRONT], '抱团郡主', 'rice-ball'],
] as const;
/**
 * Flattens the rows into one object with three entries a person: figure, ghost and touch area. Row
 * 4, standing at 0,-340, gives `sk4` there, `before_4` at 44,-188 and `who4` at 0,-255. Ids must
 * be unique, because a repeated one would silently replace the earlier person's entries. The
 * result is untyped, so the compiler won't notice a misspelt key.
 */
const people = Object.assign({}, ...PEOPLE.map(([id, role, look, at, _, meal]) => starved(id, role, look, at, meal)));
/**
 * Kept apart from `people` so that it can be spread after them; made inside `starved`, a tag would
 * be covered by whoever stands in front. Each lies 4 above the feet, so `tag9` is at -235,100. The
 * names are typed again in `places` and in the replies, so a renaming has to reach those as well.
 */
const tags = Object.fromEntries(
  PEOPLE.map(([id, _, __, [x, y], name]) => [
    `tag${id}`,
    words(name, { letters: 26, color: '#ffffff', rim: '#8a2f4a', rimWidth: 7 }, { at: [x, y + 4] }),
  ]),
);

/**
 * No step has an `after` or `ends`, so the eleven can be fed in any order; only the pairing of
 * `takes` and `onto` counts, and five mistakes lose. A wrong dish is answered under `before_…`,
 * where a named tool such as `rice` for `who4` has its own reply and `brought` covers the rest.
 * The `after_…` replies are built from `PEOPLE` and point both body and touch area to `fed`. The
 * guest has no step and only a reply. At the win each figure hides its meal, just as the decree
 * takes lunch away.
 */
export default toolJobScene({
  id: 30636,
  name: '后宫集体还魂',
  title: '帮助全部角色还魂',
  loses: { at: 5, back: 'mistake' },
  levelType: '搞笑',
  messageAt: [0, -432],
  view: { at: [0, 130], width: 750 },
  bubbles: {
    talk3: { at: [-235, BACK + HEAD], who: 'sk9' },
  },
  lines: {
    start: ['', '午膳迟了两个时辰，魂都饿飞了'],
    fed: ['', '魂已经回来了，正消食呢'],
    lose: ['', '没喂对，还有魂在头顶飘着'],
    win: ['', '圣旨到，既然都醒了，午膳撤了'],
    win2: ['talk3', '等等，才吃半饱'],
    win3: ['', '皇上的魂：午膳真香，朕替你们尝了'],
  },
  vain: {
    guest: ['', '这个魂在打嗝，它可不饿'],
    before_1: { who1: { brought: ['', '元宝贵妃：长得不像钱，不张嘴'] } },
    before_2: { who2: { brought: ['', '命长妃：太短了，咬一口就到头'] } },
    before_3: { who3: { brought: ['', '照影嫔：太实在，照不见我的腰'] } },
    before_4: {
      who4: {
        rice: ['', '话多贵人：三口就咽了，刚说到哪'],
        brought: ['', '话多贵人：粘不住嘴，我接着说'],
      },
    },
    before_5: {
      who5: {
        ice: ['', '慢半拍常在：越冻，越，慢'],
        ginger: ['', '慢半拍常在：暖和了，更想睡'],
        brought: ['', '慢半拍常在：不急，明天再嚼'],
      },
    },
    before_6: {
      who6: {
        candy: ['', '木脸答应：我在笑，看不出来吗'],
        pepper: ['', '木脸答应：辣得冒汗，脸还是没动'],
        brought: ['', '木脸答应：好吃，脸没动而已'],
      },
    },
    before_7: { who7: { brought: ['', '独坐美人：味太小，有人敢坐过来'] } },
    before_8: {
      who8: {
        ginger: ['', '冷宫妃：太热情，住不惯'],
        pepper: ['', '冷宫妃：太热情，住不惯'],
        brought: ['', '冷宫妃：不够冷，没有家的味道'],
      },
    },
    before_9: { who9: { brought: ['', '看热闹公主：手里没它，站前排也不香'] } },
    before_10: { who10: { brought: ['', '抱团郡主：各过各的，没意思'] } },
    before_11: {
      who11: {
        pepper: ['', '老嬷嬷：小辣椒才几岁，懂啥'],
        brought: ['', '老嬷嬷：太嫩，我要比我还老的'],
      },
    },
    ...Object.fromEntries(PEOPLE.map(([id]) => [`after_${id}`, { [`who${id}`]: 'fed', [`sk${id}`]: 'fed' }])),
    else: ['', '喊不回来，得让魂闻着味'],
    brought: ['', '不是这个味，想想外号咋来的'],
  },
  tools: {
    dumpling: ['icon:dumpling', '饺子'],
    noodles: ['icon:steaming-bowl', '面条'],
    porridge: ['icon:bowl-with-spoon', '白粥'],
    candy: ['icon:candy', '糖'],
    pepper: ['icon:hot-pepper', '辣椒'],
    lemon: ['icon:lemon', '柠檬'],
    garlic: ['icon:garlic', '大蒜'],
    ice: ['icon:shaved-ice', '刨冰'],
    melon: ['icon:watermelon', '西瓜'],
    rice: ['icon:rice-ball', '饭团'],
    ginger: ['icon:ginger-root', '生姜'],
  },
  places: {
    who1: '给元宝贵妃',
    who2: '给命长妃',
    who3: '给照影嫔',
    who4: '给话多贵人',
    who5: '给慢半拍常在',
    who6: '给木脸答应',
    who7: '给独坐美人',
    who8: '给冷宫妃',
    who9: '给看热闹公主',
    who10: '给抱团郡主',
    who11: '给老嬷嬷',
  },
  steps: [
    { id: 1, takes: 'dumpling', onto: 'who1', says: ['', '元宝贵妃：银子咬开有馅，醋呢'] },
    { id: 2, takes: 'noodles', onto: 'who2', says: ['', '命长妃：呲溜，魂是顺着面条回来的'] },
    { id: 3, takes: 'porridge', onto: 'who3', says: ['', '照影嫔：碗里那个瘦子是我'] },
    { id: 4, takes: 'candy', onto: 'who4', says: ['', '话多贵人：唔唔，唔'] },
    { id: 5, takes: 'pepper', onto: 'who5', says: ['', '慢半拍常在：哈，魂是跑回来喝水的'] },
    { id: 6, takes: 'lemon', onto: 'who6', says: ['', '木脸答应：一脸褶子，可算有表情了'] },
    { id: 7, takes: 'garlic', onto: 'who7', says: ['', '独坐美人：别人的魂刚回来，差点又熏走'] },
    { id: 8, takes: 'ice', onto: 'who8', says: ['', '冷宫妃：嘶，冻醒的，哪个魂在打嗝'] },
    { id: 9, takes: 'melon', onto: 'who9', says: ['', '看热闹公主：有瓜，听说皇上也没吃饱'] },
    { id: 10, takes: 'rice', onto: 'who10', says: ['', '抱团郡主：我一个，袖子里再一个'] },
    { id: 11, takes: 'ginger', onto: 'who11', says: ['', '老嬷嬷：姜是老的辣，说的就是我'] },
  ],
  game: {
    palace: picture(backdrop('palace')),
    steps: stairs(BACK, MIDDLE, FRONT),
    ...people,
    ...tags,
    guest: group(
      {
        soul: picture('icon:ghost', { size: 62, tint: '#ffe27a', has: [drifts] }),
        after_win3: group(
          {
            crown: picture('icon:crown', { at: [0, 36], size: 38, has: [drifts] }),
            leg: picture('icon:poultry-leg', { at: [-40, -10], size: 62 }),
          },
          { hidden },
        ),
      },
      { at: [325, 190], size: [90, 110] },
    ),
  },
});

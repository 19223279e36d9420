// Four girls leave their dormitory and divide eighteen things. It all goes into one van: they have rented a flat together.
// Everything is called what somebody borrowed it for; whoever did says so as it is lifted. The last things belong to all.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, type Thing, words } from '../../../workshop/kit/index.ts';
import { quoted } from '../../stagecraft/tipWords.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * A shorthand property for whatever is keyed to a later step or to the ending. Slots, packed
 * things and the closing street group share it, so none of them spells out the value.
 */
const hidden = true;
/**
 * Each row holds the words on the box, the look and the x. The row number is the link to
 * everything else: row 2 becomes `sk2`, `girl2`, `box2`, `tag2` and `mate2`, takes `HELD[1]`, and
 * is who `packed(5, 2, ...)` means. Swapping two rows therefore also swaps who owns what, while
 * the steps and lines stay as they are. The x values lie 180 apart and the drop areas are 170
 * wide, which leaves 10 between neighbours; wider areas would overlap. The bubbles `talk1` to
 * `talk4` repeat these places by hand and have to be moved along with them.
 */
const GIRLS = [
  ['明天就减肥', { hair: 'ponytail', wears: 'playsuit' }, -270],
  ['半夜敲碗', { hair: 'buns', wears: 'cardigan', color: 'orange' }, -90],
  ['没见过早饭', { hair: 'curly', wears: 'pyjamas' }, 90],
  ['灯灭才看书', { hair: 'fringe', wears: 'blouseAndSkirt' }, 270],
] as const;

/**
 * One drawing serves both the tool in the list and the slot in the fourth girl's hand after step
 * 16, so what she holds is what the player gave her. The four equal colours stand for four people,
 * one for each row of `GIRLS`.
 */
const PHOTO = drawProp('photo', { people: ['#6b3d2c', '#6b3d2c', '#6b3d2c', '#6b3d2c'] });
/**
 * The name matters as well as the value, because it is written as a shorthand and so becomes the
 * slot's key. The fourth girl wears it in `HELD` and again as `mate4` in the street, where `i ===
 * 3` picks her out. Both places have to agree, or she would change between the dormitory and the
 * van.
 */
const glasses = { look: 'glasses' };
/** Everybody gets one. */
const OWN_KEY = { icon: 'icon:key', at: 'handLeft', size: 80, grip: [0.7, 0.3], turn: -90, hidden } as const;
/** They keep these in their hands, whatever they pack afterwards. */
const HELD = [
  { after_18: { icon: 'icon:key', at: 'handRight', size: 115, grip: [0.7, 0.3], turn: -90, hidden } },
  { after_17: { icon: 'cat', at: 'handRight', size: 115, hidden }, after_18: OWN_KEY },
  { after_18: OWN_KEY },
  { after_16: { icon: PHOTO, at: 'handRight', size: 125, hidden }, after_18: OWN_KEY, glasses },
] as const;

/**
 * Each row gives two entries, the figure and the area where things are dropped on her, and
 * `flatMap` lays them out flat for `Object.fromEntries`. Row 2, for example, gives `sk2` at x -90
 * and `girl2` at the same x. Bubbles point at the `sk` names, while steps, places and refusals use
 * the `girl` names, so neither can be renamed alone. The `as never` keeps the compiler from
 * checking these options against `person`, so a misspelt act or slot shows up only when the level
 * is played.
 */
const girls = Object.fromEntries(
  GIRLS.flatMap(([, look, x], i): [string, Thing][] => [
    [
      `sk${i + 1}`,
      figure(
        person('girl', {
          ...look,
          mood: 'sad',
          slots: HELD[i],
          acts: {
            while_each: { motion: 'nod', mood: 'happy' },
            at_18: { motion: 'nod', mood: 'joy' },
            at_win2: { motion: 'jump', mood: 'joy' },
          },
        } as never),
        { at: [x, -224], scale: 0.72 },
      ) as Thing,
    ],
    [`girl${i + 1}`, area([170, 460], { at: [x, -150] })],
  ]),
);
/** Their boxes stand open before them. */
const boxes = Object.fromEntries(
  GIRLS.flatMap(([loves, , x], i): [string, Thing][] => [
    [
      `box${i + 1}`,
      picture(
        drawing(() => rect(-80, -104, 160, 104, '#dca060', 6) + rect(-80, -104, 160, 12, '#b97a40', 4)),
        { stands: [x, -372] },
      ),
    ],
    [`tag${i + 1}`, words(loves, { letters: 28, color: '#ffffff', rim: '#7a4a9c', rimWidth: 7 }, { at: [x, -300] })],
  ]),
);
/** A thing that looks out of somebody's box: tall ones stand behind flat ones. */
const packed = (id: number, who: number, what: Parameters<typeof picture>[0], x: number, size: number) =>
  ({
    [`after_${id}`]: picture(what, { stands: [GIRLS[who - 1]![2] + x, -274], size, hidden }),
  }) as Record<string, Thing>;

/**
 * Steps 1 to 16 name no predecessor, so the things may be handed out in any order; only the cat
 * waits for the photo and the key for the cat. Steps 1 to 15 each have one `packed` piece, and
 * what steps 16 to 18 give is held in the hands through `HELD`, so a new step needs one or the
 * other. The order in `game` is the order of depth: girls, tall things, low things, then the boxes
 * that cover their lower ends. The street group comes last because its backdrop has to cover the
 * whole room.
 */
export default toolJobScene({
  id: 28825,
  name: '谁的东西谁拿',
  title: '帮四个室友分行李',
  loses: { at: 5, back: 'mistake' },
  levelType: '暖心',
  view: { at: [0, 0], width: 750 },
  bubbles: {
    talk1: { at: [-270, 120], who: 'sk1' },
    talk2: { at: [-90, 120], who: 'sk2' },
    talk5: { at: [-320, -45], who: 'mate1' },
    talk3: { at: [90, 120], who: 'sk3' },
    talk4: { at: [265, 120], who: 'sk4', tail: 'right' },
    driver: { at: [315, 85], who: 'man', tail: 'right' },
  },
  lines: {
    start: ['talk4', '散伙吧，四年的东西全借乱了'],
    start2: ['talk2', '谁买的归谁，借来用的不算'],
    start3: ['talk4', '合照给我当书签，丢不了'],
    lift_dumbbell: ['talk1', '我借走两天，她的面盖都翘了'],
    lift_rope: ['talk4', '我裙子挂过，手柄硌出俩包'],
    lift_racket: ['talk3', '借来打蚊子，她说明天就练'],
    lift_mat: ['talk3', '我就睡过一宿，硬'],
    lift_noodles: ['talk4', '两点我在背书，光闻着味了'],
    lift_hotpot: ['talk3', '我借来暖脚，袜子全是辣味'],
    lift_snacks: ['talk2', '我借过两片，她说吃完这包就减'],
    lift_pillow: ['talk1', '我抡过它，主人都没醒'],
    lift_mask: ['talk4', '我戴眼镜，戴不上这个'],
    lift_bear: ['talk4', '它替人点名，我可从不缺课'],
    lift_quilt: ['talk2', '我借它包锅，里头掉出一支手电'],
    lift_books: ['talk4', '我借来背，头一页就有个脸印'],
    lift_lamp: ['talk2', '它照着我输的，可不是我买的'],
    lift_notes: ['talk1', '扇起来一股墨水味，不是我的'],
    lift_key: ['talk3', '六楼没电梯，谁嚷着减肥谁去'],
    no_16: ['talk4', '合照还没收，猫一来就踩'],
    not_18: ['talk2', '猫还没人抱，谁也别想走'],
    lose: ['talk2', '分不明白，那就别散伙了'],
    win: ['driver', '四位，东西送哪儿'],
    win2: ['talk5', '一个地方，我们合租了'],
    win3: ['driver', '那你们分它干嘛'],
  },
  vain: {
    girl1: {
      bear: ['talk1', '点名我都到，顺路买早饭'],
      dumbbell: ['talk1', '借来举过两回，差点真瘦了'],
      photo: ['talk1', '放我这儿，明天就找不着了'],
      cat: ['talk1', '跟着我，它得明天才开饭'],
      brought: ['talk1', '不是我的，我的都没出过汗'],
    },
    girl2: {
      lamp: ['talk2', '就是它照着我输的，不要'],
      snacks: ['talk2', '我的早吃完了，这包是借的'],
      quilt: ['talk2', '包锅是借的，手电可不是我的'],
      photo: ['talk2', '放我这儿，两天就沾满辣油'],
      brought: ['talk2', '不是我的，吃夜宵用不上'],
    },
    girl3: {
      mat: ['talk3', '太硬，说是买来减肥的'],
      quilt: ['talk3', '里面老有光，我睡不着'],
      photo: ['talk3', '压我枕头底下，准睡皱了'],
      cat: ['talk3', '它天一亮就叫，我起不来'],
      brought: ['talk3', '嗯，不是我的，这个不催眠'],
    },
    girl4: {
      bear: ['talk4', '我从不逃课，谁在睡觉它替谁'],
      books: ['talk4', '我看书用眼，不用脸'],
      cat: ['talk4', '它往书上一趴，我翻不了页'],
      brought: ['talk4', '不是我的，熄灯了用不上'],
    },
  },
  tools: {
    dumbbell: ['dumbbell', '两天热度'],
    rope: ['skippingRope', '晾衣绳'],
    racket: ['icon:badminton', '蚊子拍'],
    mat: ['yogaMat', '五人床'],
    noodles: ['cupNoodles', '两点的面'],
    hotpot: ['hotpot', '暖脚炉'],
    sauce: ['sauceJar', '辣酱'],
    snacks: ['snackBag', '谁的薯片'],
    pillow: ['pillow', '吵架兵器'],
    mask: ['eyeMask', '捉迷藏布'],
    bear: ['icon:teddy-bear', '点名替身'],
    quilt: ['quilt', '火锅棉袄'],
    books: ['icon:books', '考前救星'],
    lamp: ['lamp', '牌桌灯'],
    notes: ['exerciseBook', '大蒲扇'],
    photo: [PHOTO, '合照'],
    cat: ['icon:cat', '宿舍的猫'],
    key: ['icon:key', '钥匙'],
  },
  quotes: true,
  places: Object.fromEntries(GIRLS.map(([loves], i) => [`girl${i + 1}`, `给${quoted(loves)}的室友`])),
  steps: [
    { id: 1, takes: 'dumbbell', onto: 'girl2', gone: true, says: ['talk2', '两公斤，压泡面盖正好'] },
    { id: 2, takes: 'rope', onto: 'girl1', gone: true, says: ['talk1', '晾过衣服，捆过快递，没跳过'] },
    { id: 3, takes: 'racket', onto: 'girl1', gone: true, says: ['talk1', '打过三只蚊子，全在你们脸上'] },
    { id: 4, takes: 'mat', onto: 'girl1', gone: true, says: ['talk1', '躺过五个人，没人练瑜伽'] },
    { id: 5, takes: 'noodles', onto: 'girl2', gone: true, says: ['talk2', '凌晨两点的恩人，跟我走'] },
    { id: 6, takes: 'hotpot', onto: 'girl2', gone: true, says: ['talk2', '它没被宿管找到过，藏在脸盆里'] },
    { id: 7, takes: 'sauce', onto: 'girl2', gone: true, says: ['talk2', '我妈做的，你们挖走了一半'] },
    { id: 8, takes: 'snacks', onto: 'girl1', gone: true, says: ['talk1', '空了，说好的，明天就减'] },
    { id: 9, takes: 'pillow', onto: 'girl3', gone: true, says: ['talk3', '我俩每天见十四个小时'] },
    { id: 10, takes: 'mask', onto: 'girl3', gone: true, says: ['talk3', '天亮关我什么事'] },
    { id: 11, takes: 'bear', onto: 'girl3', gone: true, says: ['talk3', '点名的时候，它替我坐过'] },
    { id: 12, takes: 'quilt', onto: 'girl4', gone: true, says: ['talk4', '我的自习室，就是有点闷'] },
    { id: 13, takes: 'books', onto: 'girl3', gone: true, says: ['talk3', '买来四年，没睡到过第二章'] },
    { id: 14, takes: 'lamp', onto: 'girl4', gone: true, says: ['talk4', '照过我背书，也照见过你偷牌'] },
    { id: 15, takes: 'notes', onto: 'girl4', gone: true, says: ['talk4', '四个人抄的，字迹都像了'] },
    {
      id: 16,
      takes: 'photo',
      onto: 'girl4',
      gone: true,
      says: [
        ['talk4', '就一张，怎么分，剪不下手'],
        ['talk2', '猫又惦记上我的夜宵了'],
      ],
    },
    {
      id: 17,
      takes: 'cat',
      onto: 'girl2',
      after: 16,
      gone: true,
      says: [
        ['talk2', '它跟饭走，不是跟我走'],
        ['talk1', '这钥匙开六楼的门，我明天再爬'],
      ],
    },
    { id: 18, takes: 'key', onto: 'girl1', after: 17, gone: true, says: ['talk1', '一人配了一把，先别问'] },
  ],
  game: {
    dormitory: picture(backdrop('room')),
    ...girls,
    ...packed(8, 1, 'snackBag', -42, 96),
    ...packed(3, 1, 'icon:badminton', 28, 92),
    ...packed(5, 2, 'cupNoodles', -46, 84),
    ...packed(7, 2, 'sauceJar', 38, 84),
    ...packed(11, 3, 'icon:teddy-bear', -30, 88),
    ...packed(13, 3, 'icon:books', 34, 80),
    ...packed(14, 4, 'lamp', -46, 66),
    ...packed(15, 4, 'exerciseBook', 36, 80),
    ...packed(2, 1, 'skippingRope', -32, 56),
    ...packed(4, 1, 'yogaMat', 34, 72),
    ...packed(6, 2, 'hotpot', 0, 72),
    ...packed(1, 2, 'dumbbell', 54, 52),
    ...packed(9, 3, 'pillow', -38, 72),
    ...packed(10, 3, 'eyeMask', 36, 70),
    ...packed(12, 4, 'quilt', -24, 76),
    ...boxes,
    after_win: group(
      {
        road: picture(backdrop('street')),
        van: picture('icon:delivery-truck', { stands: [150, -330], size: 400 }),
        pile: picture('icon:package', { stands: [215, -372], size: 90 }),
        man: figure(person('worker', { mood: 'happy' }), { at: [325, -345], scale: 0.62 }),
        ...Object.fromEntries(
          GIRLS.map(([, look], i) => [
            `mate${i + 1}`,
            figure(
              person('girl', {
                ...look,
                mood: 'joy',
                slots: i === 3 ? { glasses } : {},
                acts: { animation: i % 2 ? 'happy' : 'clap' },
              } as never),
              { at: [-325 + i * 92, -345], scale: 0.62 },
            ),
          ]),
        ),
        pet: picture('icon:cat', { stands: [30, -345], size: 80 }),
      },
      { hidden },
    ),
  },
});

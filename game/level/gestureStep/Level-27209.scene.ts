// Her mother has sent eight suitors at once. She shows each what life
// with her is like. The ninth man never was one: he needs a signature.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, group, onShelf, picture, story } from '../../../workshop/kit/index.ts';

/**
 * Lets an object literal say just `hidden` for what starts out of sight. For the parts move5,
 * area8 and move88 the level's boxes lift it through `brings`, so those names have to agree with
 * the level.
 */
const hidden = true;
/**
 * The const assertion keeps 'handRight' a literal type instead of a plain string. The size falls
 * back to 110: held('microphone') gives 110, while held('draw:phone', 80) gives a smaller thing in
 * the same hand.
 */
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;

/**
 * Everything she can hold is a slot that starts hidden, and an act names in `shows` the slot that
 * goes with it. The acts at_go1 to at_go8 carry the names of the lines go1 to go8, which the level
 * builds from the number of the gift, so both sets of names have to change together. at_go8 shows
 * no slot because the crocodile is a figure of its own in the scene and not a thing in her hand.
 * The barbell is written out in full since it needs dx and z, which held does not take.
 */
const girl = person('woman', {
  hair: 'ponytail',
  wears: 'sundress',
  color: 'yellow',
  mood: 'bored',
  slots: {
    liulian: held('draw:durian', 120),
    gangling: { icon: 'draw:barbell', at: 'handRight', size: 290, dx: -84, z: 30, hidden },
    zuoye: held('draw:exerciseBook'),
    huatong: held('microphone'),
    youxiji: held('video-game'),
    shouji: held('draw:phone', 80),
    naozhong: held('alarm-clock', 90),
    jintiao: held('draw:goldBar', 100),
  },
  acts: {
    at_go1: { motion: 'eat', mood: 'joy', shows: ['liulian'] },
    at_go2: { motion: 'shout', mood: 'smug', shows: ['gangling'] },
    at_go3: { motion: 'give', mood: 'happy', shows: ['zuoye'] },
    at_go4: { motion: 'shout', mood: 'joy', shows: ['huatong'] },
    at_go5: { motion: 'shake', mood: 'dizzy', shows: ['youxiji'] },
    at_go6: { motion: 'phone', mood: 'happy', shows: ['shouji'] },
    at_go7: { motion: 'run', mood: 'joy', shows: ['naozhong'] },
    at_go8: { motion: 'hug', mood: 'love' },
    at_9: { motion: 'scared', mood: 'shocked', shows: ['jintiao'] },
    at_win: { motion: 'idle', mood: 'shocked' },
    at_win2: { motion: 'idle', mood: 'love' },
  },
});

/**
 * One slot table serves all eight suitors. It has no `hidden`, so the bouquet is in the hand from
 * the start.
 */
const flowers = { hua: { icon: 'bouquet', at: 'handRight', size: 100 } } as const;
/**
 * The level plays bei and zou by these very names: bei while a man is frightened, zou when the
 * chosen one runs off. at_9 belongs to the gold of step 9, where the men are delighted instead of
 * scared.
 */
const reacts = {
  bei: { motion: 'scared', mood: 'shocked' },
  zou: { motion: 'run', mood: 'scared' },
  at_9: { motion: 'happy', mood: 'love' },
} as const;
/**
 * Builds a suitor from his looks alone. The mood stands before the spread, so a look could replace
 * it, whereas slots and acts stand after it and win over anything in the look. Thus suitor({ hair:
 * 'spiky', wears: 'hoodie', color: 'red' }) is a man in love with the shared bouquet and the
 * shared acts.
 */
const suitor = (look: Parameters<typeof person<'man'>>[1]) =>
  person('man', { mood: 'love', ...look, slots: flowers, acts: reacts } as {
    /**
     * The spread of a general look would widen these three types. The assertion puts the exact
     * ones back, so the names of slots and acts stay known to the compiler; a look that sets
     * another mood would contradict it.
     */
    mood: 'love';
    slots: typeof flowers;
    acts: typeof reacts;
  });
/**
 * He stands outside manList, so the choice of whom to scare can't fall on him. His acts follow the
 * two lines that he speaks, win and win3; win2 between them is hers.
 */
const courier = person('man', {
  wears: 'overalls',
  color: 'blue',
  mood: 'bored',
  slots: { bao: { icon: 'package', at: 'chest', size: 120, dy: 40 }, maozi: { look: 'beanieHat', color: 'blue' } },
  acts: { at_win: { motion: 'talk', mood: 'bored' }, at_win3: { motion: 'run', mood: 'scared' } },
});

/**
 * Numbers tie the tables together: step 4 goes with move4, wish_4 and go4. Step 9 is the trap, and
 * with `loses` at 1 a single gift of gold ends the game. talkMan and talkMan2 name nobody as
 * speaker because the level sets him at run time, and they differ in the side of their tail. Three
 * huts share the point [-290, -375]: the kennel that stays, the one to double-click, and area8
 * with the eyes, which appears for the fish and goes once it is fed.
 */
export default story({
  id: 27209,
  name: '吓跑八个追求者',
  title: '让八个追求者自己走',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  sounds: { e1: { sound: 'steps' } },
  bubbles: {
    talkNv: { at: [-30, -260], who: 'nv', tail: 'right', voice: 'girl' },
    talkMan: { at: [0, 200], who: 'anybody', mood: 'scared' },
    talkMan2: { at: [0, 200], who: 'anybody', tail: 'right', mood: 'scared' },
    talkAll: { at: [-60, 240], who: 'man3', mood: 'happy' },
    talkCourier: { at: [300, -40], who: 'courier', tail: 'right' },
  },
  lines: {
    tooPretty: ['talkNv', '快藏好，谁见了都走不动路'],
    wish_4: ['talkNv', '我一开嗓，花都吓得合上了'],
    wish_1: ['talkNv', '我就爱那一口，闻过的都想家'],
    wish_2: ['talkNv', '都说我娇小，我得举个例子'],
    wish_3: ['talkNv', '我有八个弟弟，谁都不爱写字'],
    wish_7: ['talkNv', '我五点就起，没人陪我跑步'],
    wish_8: ['talkNv', '我家小狗最乖，还没见客呢'],
    wish_5: ['talkNv', '我最好的队友，还闷在包里呢'],
    start: ['talkNv', '妈，让你介绍一个，怎么来了八个'],
    start2: ['talkAll', '我们不图钱，真的不图'],
    go1: ['talkMan', '这味道，我妈喊我回家吃饭了'],
    go2: ['talkMan', '以后吵架，我肯定输'],
    go3: ['talkMan', '八个弟弟的作业都归我，告辞'],
    go4: ['talkMan', '她一开口，我家狗都搬走了'],
    go5: ['talkMan', '通宵打游戏，还嫌我拖后腿'],
    go6: ['talkMan', '我跟你妈聊了三小时，先走了'],
    go7: ['talkMan', '五点起床跑步，还要带上我'],
    go8: ['talkMan', '你家小狗，怎么有八十颗牙'],
    no_8: ['talkNv', '小狗还没出来，它爱吃鱼'],
    win: ['talkCourier', '都走了吧，签个字，你妈寄的喜糖'],
    win2: ['talkNv', '你，有对象吗'],
    win3: ['talkCourier', '有，我现在就去找一个'],
  },
  vain: {
    doubleClick5: ['talkNv', '包扣紧得很，得敲两下'],
    doubleClick8: ['talkNv', '小狗睡着了，敲两下门'],
    area8: 'no_8',
    manList: {
      move9: 'tooPretty',
      move10: ['talkNv', '他抹上，比我还好看'],
      move11: ['talkNv', '别喂，喂饱了更赶不走'],
      brought: ['talkNv', '给我就行，我来吓'],
    },
    move9: 'tooPretty',
    nv: { move8: ['talkNv', '我不吃生鱼，留给小狗'] },
    courier: ['talkCourier', '我不急，你妈说今天准用得上'],
    move10: ['talkNv', '越画越好看，更没人走了'],
    move11: ['talkNv', '我烤的，上回请一个，来了一村'],
    brought: ['talkNv', '给我给我，看我的'],
  },
  steps: [
    { id: 1, tips: '拖动左边树上的榴莲给女孩' },
    { id: 2, tips: '拖动杠铃给女孩' },
    { id: 3, tips: '拖动作业本给女孩' },
    { id: 4, tips: '拖动花丛里的话筒给女孩' },
    { id: 5, tips: '双击手提包，|拖动游戏机给女孩' },
    { id: 6, tips: '拖动手机给女孩' },
    { id: 7, tips: '拖动闹钟给女孩' },
    { id: 8, tips: '双击狗窝，|拖动鱼到狗窝，|拖动小狗给女孩' },
    {
      id: 9,
      trap: true,
      errorTips: '您已游戏失败，不能拖动金条给女孩',
      says: ['talkAll', '你家有矿呀，我们都不走了'],
    },
  ],
  game: {
    park: picture(backdrop('park')),
    manList: group({
      man1: figure(suitor({ hair: 'slick', wears: 'suit' }), { at: [-290, -154], scale: 0.56 }),
      man2: figure(suitor({ hair: 'spiky', wears: 'hoodie', color: 'red' }), { at: [-145, -154], scale: 0.56 }),
      man3: figure(suitor({ hair: 'messy', wears: 'casual', color: 'teal' }), { at: [0, -154], scale: 0.56 }),
      man4: figure(suitor({ hair: 'short', wears: 'cardigan', color: 'green' }), { at: [145, -154], scale: 0.56 }),
      man5: figure(suitor({ hair: 'curly', wears: 'suit', color: 'wine' }), { at: [290, -154], scale: 0.56 }),
      man6: figure(suitor({ hair: 'short', hairColor: 'blonde', wears: 'hoodie', color: 'purple' }), {
        at: [-225, -250],
        scale: 0.6,
      }),
      man7: figure(suitor({ hair: 'slick', hairColor: 'brown', wears: 'suit', color: 'white' }), {
        at: [-95, -250],
        scale: 0.6,
      }),
      man8: figure(suitor({ hair: 'messy', hairColor: 'chestnut', wears: 'casual', color: 'orange' }), {
        at: [160, -250],
        scale: 0.6,
      }),
    }),
    courier: figure(courier, { at: [305, -365], scale: 0.62 }),
    scene: group({
      nv: figure(girl, { at: [30, -448], scale: 0.72 }),
      move1: picture('durian', { at: [-218, 116], size: 66 }),
      move4: picture('icon:microphone', { at: [262, -385], size: 84, angle: 45 }),
      flowers: picture('icon:tulip', { stands: [232, -448], size: 74 }),
      flowers2: picture('icon:tulip', { stands: [292, -448], size: 66 }),
      doubleClick5: picture('icon:handbag', { stands: [-150, -448], size: 100 }),
      move5: picture('icon:video-game', { at: [-150, -390], size: 110, hidden }),
      kennel: picture('icon:hut', { at: [-290, -375], size: 170 }),
      area8: group(
        { hut: picture('icon:hut', { size: 170 }), eyes: picture('icon:eyes', { at: [0, -30], size: 54 }) },
        { at: [-290, -375], size: [170, 160], hidden },
      ),
      doubleClick8: picture('icon:hut', { at: [-290, -375], size: 170 }),
      move88: figure(animal('crocodile', { mood: 'joy' }), { at: [-270, -448], scale: 0.5, hidden }),
      after_go8: figure(animal('crocodile', { mood: 'love' }), { at: [155, -448], scale: 0.5, hidden }),
      list: onShelf({
        move2: ['barbell', '杠铃'],
        move3: ['exerciseBook', '作业本'],
        move6: ['phone', '手机'],
        move7: ['icon:alarm-clock', '闹钟'],
        move8: ['icon:fish', '鱼'],
        move10: ['icon:lipstick', '口红'],
        move11: ['icon:shortcake', '蛋糕'],
        move9: ['goldBar', '金条'],
      }),
    }),
  },
});

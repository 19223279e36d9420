// She has cooked hotpot for one, and the whole house has smelled it. Ten guests are talked out of it. Alone it doesn't taste at all.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Shorthand for `hidden: true`. Nearly everything that belongs to a single step starts this way,
 * because only one guest is dealt with at a time.
 */
const hidden = true;
/**
 * Makes what a guest holds in the right hand once it has been given: hidden at first, and 110 in
 * size unless told otherwise, as with the phone at 90. The guest's while act has to name the slot
 * in `shows`, or it would not be seen.
 */
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;
/**
 * How a guest comes in. All ten use it as their `walk`, so a change here changes every arrival.
 */
const comes = { motion: 'walk', mood: 'hungry' } as const;
/**
 * How a guest waits at the table, the `animation` of all ten. What sets them apart is the while
 * act with their number.
 */
const begs = { motion: 'happy', mood: 'hungry' } as const;

/**
 * Her `while` has no number, so the same smug nod serves for every guest and a new step needs
 * nothing from her. The three win acts follow the three lines of the ending: she eats, gets bored
 * and calls them all back. She is used twice, in the picture under `view` and as nvSk in the game.
 */
const cook = person('woman', {
  wears: 'apron',
  color: 'yellow',
  hair: 'bun',
  mood: 'worried',
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    while: { motion: 'nod', mood: 'smug' },
    at_win: { motion: 'eat', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'bored' },
    at_win3: { motion: 'shout', mood: 'joy' },
  },
});
/**
 * The one spot for all ten guests. They stand in exactly the same place, so they must start hidden
 * and no two may be seen together. area_role, where things are dropped, and the pictures beside
 * the guest, such as the dog, have positions of their own and must be moved by hand if this
 * changes.
 */
const HERE = { at: [190, -330], scale: 0.95, hidden } as const;

/**
 * Defined apart from the other guests because he appears twice: visible in the picture under
 * `view`, and hidden as guest10. He is also the only guest with an act for at_win, being the last
 * of the ten and so the one just sent off when the ending starts. The letter in while_10 is the
 * same exercise book that the player drags as propBox_10.
 */
const boss = person('boss', {
  mood: 'smug',
  slots: { letter: held('draw:exerciseBook') },
  acts: {
    animation: begs,
    walk: comes,
    while_10: { motion: 'shake', mood: 'worried', shows: ['letter'] },
    at_win: { motion: 'walk', mood: 'worried' },
  },
});

/**
 * Makes one of the guests who return at the end, given only who, which colour and where. At 0.8
 * they are smaller than the guests before, so that two fit side by side, at x 130 and 270. Neither
 * is hidden here: the group after_win3 is, and it brings both in together. The type of `who` is
 * taken from `person` itself, so a name it doesn't know fails to compile.
 */
const back = (who: Parameters<typeof person>[0], color: 'pink' | 'teal' | 'green', x: number) =>
  figure(person(who, { color, mood: 'joy', acts: { animation: { motion: 'happy', mood: 'joy' } } }), {
    at: [x, -330],
    scale: 0.8,
  });

/**
 * The number joins a guest to all that is theirs. For step 3, guest3 says ask_3, propBox_3 is the
 * receipt that sends him off, and while_3 shows it in his hand. What can't be held stands beside
 * the guest instead, as while_4, while_6, while_8 and while_9. The shelves are in another order
 * than the steps, so only the number in the name tells which prop is whose. The beer, 11, has no
 * guest of its own: it is the trap. The title says ten in words and must be kept in step with the
 * guests.
 */
export default propBoxScene({
  id: 29802,
  name: '把客人都吓跑',
  title: '劝走十个蹭火锅的',
  levelType: '搞笑',
  counts: true,
  view: {
    at: [0, 20],
    width: 740,
    of: {
      kitchen: picture(backdrop('kitchen')),
      cook: figure(cook, { at: [-230, -330], scale: 0.95 }),
      boss: figure(boss, { at: [205, -330], scale: 0.95 }),
      table: picture('roundTable', { stands: [-20, -300], size: 300 }),
      pot: picture(drawProp('hotpot', { over: 'steam' }), { stands: [-20, -120], size: 190 }),
    },
  },
  bubbles: {
    talk1: { at: [180, 200], tail: 'right', voice: 'man' },
    talk2: { at: [-190, 190], voice: 'woman' },
  },
  lines: {
    start: ['talk2', '一人份火锅，今天谁也别来'],
    start2: ['talk1', '真香呀，开开门'],
    ask_1: ['talk1', '我减肥呢，就吃一口肉'],
    ask_2: ['talk1', '不辣吧，我一点辣都不能吃'],
    ask_3: ['talk1', '好久不见，我们多久没见了'],
    ask_4: ['talk1', '汤我喝过了，就是没狗吧'],
    ask_5: ['talk1', '我鼻子灵，在楼下就闻着了'],
    ask_6: ['talk1', '我吃完就走，碗你洗'],
    ask_7: ['talk1', '我跟老婆说，我下楼倒垃圾'],
    ask_8: ['talk1', '球赛还没开始，先吃点'],
    ask_9: ['talk1', '给我下点青菜，我吃素'],
    ask_10: ['talk1', '小王呀，周末还在家吃饭'],
    beer: ['talk2', '别给他酒，喝上就不走了'],
    lose: ['talk1', '都进来都进来，她还有酒'],
    win: ['talk2', '都走了，终于能好好吃了'],
    win2: ['talk2', '一个人，怎么吃着不香'],
    win3: ['talk2', '都回来，我再下两盘肉'],
  },
  vain: {
    area_nv: ['talk2', '我不走，这是我家'],
    else: ['talk2', '这个吓不走他，想想他怕啥'],
  },
  steps: [
    { id: 1, tips: '减肥的，拖动体重秤给她', says: ['talk1', '这秤坏了，我明天再来'] },
    { id: 2, tips: '不吃辣的，拖动辣椒给他', says: ['talk1', '我眼睛先吃着了'] },
    { id: 3, tips: '好久不见的，拖动借条给他', says: ['talk1', '哎呀，我家水还开着呢'] },
    { id: 4, tips: '怕狗的，拖动小狗给他', says: ['talk1', '我突然不饿了，真的'] },
    { id: 5, tips: '鼻子灵的，拖动臭袜子给她', says: ['talk1', '这锅底，不会就是它吧'] },
    { id: 6, tips: '不爱洗碗的，拖动脏碗给他', says: ['talk1', '八十个碗？我吃过了'] },
    { id: 7, tips: '怕老婆的，拖动手机给他', says: ['talk1', '老婆，我垃圾倒完了，马上到'] },
    { id: 8, tips: '等球赛的，拖动电视给他', says: ['talk1', '开场了？我家电视大'] },
    { id: 9, tips: '吃素的，拖动肉给她', says: ['talk1', '别让它看着我，我走'] },
    { id: 10, tips: '老板来了，拖动加薪申请给他', says: ['talk1', '这个呀，下周再谈，下周'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能拖动啤酒给客人', says: ['talk1', '有酒？我叫兄弟们上来'] },
  ],
  game: {
    kitchen: picture(backdrop('kitchen')),
    table: picture('roundTable', { stands: [-60, -345], size: 300 }),
    pot: picture(drawProp('hotpot', { over: 'steam' }), { stands: [-60, -165], size: 170 }),
    nvSk: figure(cook, { at: [-230, -330], scale: 0.95 }),
    area_nv: area([190, 430], { at: [-240, -110] }),
    guest1: figure(
      person('woman', {
        color: 'pink',
        hair: 'ponytail',
        mood: 'hungry',
        slots: { scales: held('draw:scales') },
        acts: { animation: begs, walk: comes, while_1: { motion: 'stomp', mood: 'shocked' } },
      }),
      HERE,
    ),
    guest2: figure(
      person('man', {
        color: 'teal',
        mood: 'hungry',
        slots: { tears: { look: 'tears', hidden }, chilli: held('hot-pepper') },
        acts: { animation: begs, walk: comes, while_2: { motion: 'scared', mood: 'cry', shows: ['chilli'] } },
      }),
      HERE,
    ),
    guest3: figure(
      person('clerk', {
        mood: 'smug',
        slots: { note: held('receipt') },
        acts: { animation: begs, walk: comes, while_3: { motion: 'lookAround', mood: 'scared', shows: ['note'] } },
      }),
      HERE,
    ),
    guest4: figure(
      person('oldMan', {
        mood: 'hungry',
        acts: { animation: begs, walk: comes, while_4: { motion: 'jump', mood: 'scared' } },
      }),
      HERE,
    ),
    guest5: figure(
      person('beauty', {
        mood: 'happy',
        slots: { socks: held('socks') },
        acts: { animation: begs, walk: comes, while_5: { motion: 'shake', mood: 'disgusted', shows: ['socks'] } },
      }),
      HERE,
    ),
    guest6: figure(
      person('athlete', {
        mood: 'hungry',
        acts: { animation: begs, walk: comes, while_6: { motion: 'shake', mood: 'shocked' } },
      }),
      HERE,
    ),
    guest7: figure(
      person('father', {
        mood: 'hungry',
        slots: { phone: held('mobile-phone', 90) },
        acts: { animation: begs, walk: comes, while_7: { motion: 'phone', mood: 'scared', shows: ['phone'] } },
      }),
      HERE,
    ),
    guest8: figure(
      person('man', {
        wears: 'hoodie',
        color: 'green',
        hair: 'curly',
        mood: 'happy',
        acts: { animation: begs, walk: comes, while_8: { motion: 'jump', mood: 'joy' } },
      }),
      HERE,
    ),
    guest9: figure(
      person('teacher', {
        mood: 'happy',
        acts: { animation: begs, walk: comes, while_9: { motion: 'coverEyes', mood: 'scared' } },
      }),
      HERE,
    ),
    guest10: figure(boss, HERE),
    after_win3: group({ back1: back('woman', 'pink', 130), back2: back('man', 'teal', 270) }, { hidden }),
    while_4: picture('icon:dog', { stands: [80, -340], size: 130, hidden }),
    while_6: picture('dishPile', { stands: [80, -340], size: 130, hidden }),
    while_8: picture('television', { at: [60, -260], size: 130, hidden }),
    while_9: picture('icon:cut-of-meat', { at: [80, -260], size: 120, hidden }),
    area_role: area([230, 430], { at: [190, -110] }),
    list: onTwoShelves({
      propBox_7: ['phone', '手机'],
      propBox_2: ['icon:hot-pepper', '辣椒'],
      propBox_10: ['exerciseBook', '加薪申请'],
      propBox_6: ['dishPile', '脏碗'],
      propBox_4: ['icon:dog', '小狗'],
      propBox_11: ['icon:clinking-beer-mugs', '啤酒'],
      propBox_1: ['scales', '体重秤'],
      propBox_9: ['icon:cut-of-meat', '肉'],
      propBox_5: ['icon:socks', '臭袜子'],
      propBox_3: ['icon:receipt', '借条'],
      propBox_8: ['television', '电视'],
    }),
  },
});

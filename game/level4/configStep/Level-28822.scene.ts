// A show with two guests who look alike. Both claim the same, and a thing from everyday life
// tells who means it. In the end somebody in slippers wants to know who is playing the host.

import { drawProp, type Layer, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairTestScene, twin } from './pairTest.scene.ts';

/**
 * Read off the second parameter of twin(), so it follows that function without a type of its own
 * to keep in step.
 */
type Reaction = Parameters<typeof twin>[1];
/**
 * A short form for the table of pairs below. The prop comes last because it is the only part that
 * may be left out.
 */
type Does = readonly [motion: Reaction['motion'], mood: Reaction['mood'], has?: Layer];
/**
 * Turns the short form into what twin() takes. ['no', 'scared'] becomes motion 'no' and mood
 * 'scared' with `has` undefined, which means empty hands.
 */
const reaction = ([motion, mood, has]: Does): Reaction => ({ motion, mood, has });
/** The same two women in every round. */
const guests = (is: Does, isnt: Does) =>
  twin('beauty', reaction(is), reaction(isnt), { wears: 'modern', color: 'pink' });
/**
 * Covers the usual case, an icon in the right hand at size 90; hand('onion', 70) makes it smaller.
 * The towel of pair 1 is written out in full because it needs a colour, which this does not take.
 */
const hand = (icon: string, size = 90): Layer => ({ icon, at: 'handRight', size });

/**
 * The host's ordinary manner, kept in one place because several of his acts return to it.
 */
const TALKS = { motion: 'talk', mood: 'happy' } as const;
/**
 * The mask is a hidden slot that only the act at_4 shows, for the round in which he frightens the
 * guests. The acts for at_found_4 and for wrong answers go back to TALKS, which does not show it,
 * so he speaks with his own face. The last acts follow the ending: he bows on win, is shocked on
 * win3 when the other man says that he is the real host, and sneaks off on win4.
 */
const host = person('man', {
  wears: 'suit',
  color: 'purple',
  hair: 'slick',
  mood: 'happy',
  slots: {
    mai: { icon: 'microphone', at: 'handRight', size: 70 },
    gui: { icon: 'draw:demonMask', at: 'face', size: 170, turn: 14, hidden: true },
  },
  acts: {
    animation: TALKS,
    at_4: { motion: 'haunt', shows: ['gui'] },
    at_found_4: TALKS,
    at_wrong: TALKS,
    at_wrong_2: TALKS,
    at_wrong_3: TALKS,
    at_win: { motion: 'bow', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'sneak', mood: 'shy' },
    at_lose: { motion: 'coverEyes', mood: 'shy' },
  },
});

/**
 * In guests() the first reaction is the truthful woman's and goes with `is`, the second is the
 * actress's and goes with `isnt`; `looks` describes the first. The `is` texts are repeated in the
 * play, so edit both. Lamp and fan are worked by holding, and the lines under `vain` for old_3 and
 * old_6 tell the player so. Pair 3 is the one where the right answer is asleep, and the level
 * class refers to it by its id. The man of after_win2 has the host's slick hair, but pyjamas and a
 * roll of paper, to fit his story of being locked in the toilet.
 */
export default pairTestScene({
  id: 28822,
  name: '嘉宾谁在演',
  title: '每题选出说真话的嘉宾',
  levelType: '真假',
  view: { at: [0, -130], width: 740 },
  pick: '选她',
  bubbles: {
    talk1: { at: [0, 90], who: 'mainSk', mood: 'happy' },
    talk2: { at: [250, 60], who: 'after_win2', tail: 'right', mood: 'angry' },
  },
  lines: {
    start: ['talk1', '欢迎收看，谁在演'],
    start2: ['talk1', '两位衣服都撞了，拿东西试试谁在演'],
    lose: ['talk1', '有选错的，演员加薪了'],
    lose2: ['talk1', '观众朋友，下期你们别来了'],
    win: ['talk1', '恭喜，真的假的，你全看出来了'],
    win2: ['talk2', '等一下，谁把我锁在厕所了'],
    win3: ['talk2', '我才是主持人'],
    win4: ['talk1', '呃，进段广告'],
  },
  vain: {
    old_3: ['talk1', '台灯连着线，搬不走，开关得按久点'],
    old_6: ['talk1', '风扇连着线，搬不走，开关得按久点'],
  },
  right: ['没骗你吧，我不会演', '终于有人信我了', '那我妈怎么不信'],
  wrong: ['我演的，一场八十块', '谢谢，我是隔壁剧组的', '你真信啊，我都快笑场了'],
  pairs: [
    {
      id: 1,
      asks: ['talk1', '两位都说没化妆，擦一把'],
      test: [drawProp('towel', { color: 'white' }), '湿毛巾'],
      who: guests(
        ['phone', 'happy', { icon: 'draw:towel', color: 'white', at: 'handRight', size: 70 }],
        ['no', 'scared'],
      ),
      is: '擦吧，正好没洗脸',
      isnt: '别擦，眉毛今天刚贴的',
      looks: '肯擦脸的',
      found: ['talk1', '毛巾还是白的，真没化'],
    },
    {
      id: 2,
      asks: ['talk1', '都说天天做饭，切个洋葱'],
      test: ['icon:onion', '洋葱'],
      who: guests(['still', 'neutral', hand('kitchen-knife')], ['eat', 'smug', hand('onion', 70)]),
      is: '切八斤，眼都不带眨的',
      isnt: '这个苹果，味道有点冲',
      looks: '认识洋葱的',
      found: ['talk1', '她拿刀，比我拿话筒还稳'],
    },
    {
      id: 3,
      asks: ['talk1', '都说九点就睡，那我关灯了'],
      test: ['lamp', '台灯'],
      by: 'hold',
      who: guests(['sleep', 'asleep'], ['phone', 'smug', hand('mobile-phone', 80)]),
      is: '呼，呼，呼',
      isnt: '终于关灯了，刷会儿手机',
      dark: true,
      looks: '睡着的',
      found: ['talk1', '站着都能睡，是真的'],
    },
    {
      id: 4,
      asks: ['talk1', '都说胆子大，戴个面具吓吓'],
      test: ['demonMask', '鬼面具'],
      who: guests(['give', 'happy'], ['scared', 'scared']),
      is: '你面具歪了，我给你扶扶',
      isnt: '妈呀，我要回家',
      looks: '不怕的',
      found: ['talk1', '她还问我面具哪买的'],
    },
    {
      id: 5,
      asks: ['talk1', '都说家里有钱，停车费谁付'],
      test: ['icon:receipt', '停车小票'],
      who: guests(['argue', 'angry', hand('receipt')], ['wave', 'smug', hand('money-with-wings')]),
      is: '八块？没满一小时，退四块',
      isnt: '不用找了，反正是剧组的钱',
      looks: '要退钱的',
      found: ['talk1', '这楼是她的，停车场也是'],
    },
    {
      id: 6,
      asks: ['talk1', '都说在减肥，吹点香味过去'],
      test: ['fan', '风扇'],
      by: 'hold',
      who: guests(['still', 'hungry'], ['eat', 'happy', hand('poultry-leg', 80)]),
      is: '不饿，帮我擦下口水',
      isnt: '我就闻一口，啊呜',
      looks: '流口水的',
      found: ['talk1', '口水都下来了，一口没吃'],
    },
    {
      id: 7,
      asks: ['talk1', '都说单身十年，来份双人套餐'],
      test: ['hotpot', '双人套餐'],
      who: guests(['eat', 'happy', hand('draw:hotpot', 110)], ['think', 'smug']),
      is: '正好，我一个人吃俩',
      isnt: '带谁去好呢，真难选',
      looks: '吃两份的',
      found: ['talk1', '她连我那份也吃了'],
    },
  ],
  game: {
    stage: picture(backdrop('stage')),
    mainSk: figure(host, { at: [0, -330], scale: 0.76 }),
    after_win2: figure(
      person('man', {
        wears: 'pyjamas',
        shoes: 'slippers',
        hair: 'slick',
        mood: 'angry',
        slots: { zhi: { icon: 'roll-of-paper', at: 'handLeft', size: 80 } },
        acts: { animation: { motion: 'argue', mood: 'angry' } },
      }),
      { at: [250, -440], scale: 0.88, hidden: true },
    ),
  },
});

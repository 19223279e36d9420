// She has written that the boss is stingy, and into the group where he reads. Each
// further message has to turn it into praise. He meant to write something about her, too.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture } from '../../../workshop/kit/index.ts';
import { chat, chatView, DING, writes } from './chat.scene.ts';
import { rightTalk } from './replyDuel.scene.ts';

/**
 * Pairs a text with the bubble that shows it. Without as const the result would be a plain string
 * array, and the name of the bubble would be lost to the type check.
 */
const they = (text: string) => ['their_chat', text] as const;

/**
 * One office for the preview and the game.
 */
const place = picture(backdrop('office', 'evening'));
/**
 * Drawn once and placed twice, at scale 1.02 in the preview and 0.94 in the game, so a change of
 * clothes or acts here reaches both.
 */
const me = person('woman', {
  wears: 'suit',
  color: 'teal',
  hair: 'bob',
  mood: 'worried',
  slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 } },
  acts: {
    animation1: { motion: 'phone', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'laugh', mood: 'joy' },
    while_right: { motion: 'happy', mood: 'joy' },
    while_wrong: { motion: 'scared', mood: 'scared' },
  },
});

/**
 * The line hello is told by the level's showPrologue before anything else, so its key must stay.
 * What she types goes to my_chat, what she says aloud to me_talk. A fitting reply, the first in
 * each step, has to keep the characters she is accused of: 周扒皮 lives on in 周一扒橘皮, and 坐牢 in 坐得牢靠.
 * 牢记您的话 saves only the 牢, and the boss asks at once where the 坐 went. Keep this in mind when
 * rewording a question or its first reply.
 */
export default conversation({
  id: 29263,
  name: '消息别乱回',
  title: '把骂老板圆成夸老板',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: chatView(
    { place0: place, me0: figure(me, { at: [240, -390], scale: 1.02 }) },
    'icon:face-with-steam-from-nose',
    'icon:thumbs-up',
  ),
  sounds: DING,
  bubbles: {
    me_talk: { ...rightTalk(205), at: [240, 190], who: 'me' },
    my_chat: writes('woman'),
    their_chat: writes('woman'),
  },
  column: 'wide',
  asks: 'their_chat',
  replies: 'my_chat',
  lines: {
    hello: ['my_chat', '老板真抠'],
    start: ['me_talk', '完了，发到老板在的群里了'],
    lose: ['their_chat', '老板：明天早点来，收拾下东西'],
    win: ['their_chat', '老板：这个小张，真是人精，发错了，真是精英'],
    win2: ['me_talk', '他也撤不回来了'],
  },
  steps: [
    {
      asks: they('老板：你说我什么'),
      replies: [
        ['抠细节', '真抠细节，一个标点都不放过', they('老板：哦，那是，细节决定成败')],
        ['没什么', '没什么没什么', they('老板：截图了')],
        ['扣题', '真扣题，您开会从不跑题', they('老板：你打的是抠脚的抠')],
        ['撤回', '撤回，撤回，怎么撤不回', they('老板：撤了我也看见了')],
      ],
    },
    {
      asks: they('老板：那你早上说我是周扒皮'),
      replies: [
        ['周一扒橘皮', '周一扒橘子皮，分给我们吃', they('老板：原来你们都记得我的好')],
        ['不是我', '不是我说的', they('老板：语音，十二秒')],
        ['开玩笑', '开个玩笑嘛', they('老板：那我也扣你五百，开玩笑')],
        ['夸您皮肤好', '是夸您皮肤好', they('老板：好到能扒下来吗')],
      ],
    },
    {
      asks: they('老板：还说空调开到三十度，想孵蛋'),
      replies: [
        ['孵化人才', '公司就是孵化器，孵的都是人才', they('老板：人才，说得好，今年就孵你')],
        ['是有点热', '是有点热', they('老板：心静自然凉')],
        ['孵鸡蛋', '孵了给大家加餐', they('老板：食堂阿姨被你们气走了')],
        ['热爱工作', '三十度，说明大家热爱工作', they('老板：那蛋呢，蛋也热爱工作')],
      ],
    },
    {
      asks: they('老板：开会像坐牢，这俩字给我说清楚'),
      replies: [
        ['坐得牢靠', '坐得牢靠，心里踏实，字没打完', they('老板：踏实，那明天多开两小时')],
        ['爱开会', '聪明人都爱开会', they('老板：那你挺笨的，老请假')],
        ['我近视', '我近视，看成坐车了', they('老板：坐车，明天坐车走吧')],
        ['牢记您的话', '我是说，牢牢记住您的话', they('老板：那坐呢，坐着记吗')],
      ],
    },
  ],
  game: {
    place,
    chat: chat({
      title: '公司大群（88人）',
      at: [-135, -75],
      size: [470, 560],
      messages: { my_chat: 'hers', their_chat: 'his' },
    }),
    me: figure(me, { at: [240, -350], scale: 0.94 }),
    hearts: hearts(3, [0, 395]),
  },
});

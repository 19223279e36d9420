// She lent a friend her dress, and has been left on read ever since. Some messages nobody can leave unanswered.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, carried, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';
import { chat, DING, writes } from './chat.scene.ts';
import { rightTalk } from './replyDuel.scene.ts';

const she = (text: string) => ['her_chat', text] as const;
const READ = ['read_chat', '已读'] as const;

export default conversation({
  id: 29503,
  name: '已读不回怎么办',
  title: '发一句她忍不住回的',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: {
    at: [0, -95],
    width: 700,
    of: {
      bedroom0: picture(backdrop('bedroom', 'evening')),
      yi0: picture(outfit('evening', { color: 'red' }), { at: [-170, -110], size: 190 }),
      nv0: figure(
        person('woman', {
          wears: 'pyjamas',
          color: 'pink',
          mood: 'angry',
          slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 110 } },
        }),
        { at: [130, -465], scale: 1.04 },
      ),
    },
  },
  sounds: DING,
  bubbles: {
    girl_talk: { ...rightTalk('woman', 205), at: [195, 205], who: 'nv' },
    my_chat: writes('woman'),
    her_chat: writes('woman'),
    read_chat: writes('woman'),
    seen_chat: writes('woman'),
  },
  asks: 'girl_talk',
  replies: 'my_chat',
  lines: {
    hello: ['my_chat', '在吗，裙子该还我了'],
    read: READ,
    '10001': ['girl_talk', '今晚就要穿，得让她理我'],
    '10002': ['girl_talk', '算了，我穿睡衣去吧'],
    '10003': ['girl_talk', '还挺合身，我先走了'],
    '10003_2': ['her_chat', '在吗'],
  },
  steps: [
    {
      asks: '她最爱打听事',
      replies: [
        ['你猜是谁', '你猜我刚才看见谁了', she('谁谁谁谁')],
        ['在吗', '在吗', READ],
        ['裙子呢', '我的裙子呢', READ],
      ],
    },
    {
      asks: '她最爱给人挑错',
      replies: [
        ['故意说错', '原来熊猫是熊和猫生的呀', she('错了错了，熊猫就是熊')],
        ['下午好', '下午好', READ],
        ['裙子在哪', '裙子在你家吧', READ],
      ],
    },
    {
      asks: '她最爱听人夸',
      replies: [
        ['照片真美', '你昨天那张照片，真美', she('哪张哪张，左边还是右边')],
        ['多喝热水', '天冷了，多喝热水', READ],
        ['裙子真美', '我那条裙子，真美', READ],
      ],
    },
    {
      asks: '她最怕错过便宜',
      replies: [
        ['鸡蛋白送', '楼下鸡蛋白送，就剩两盒了', she('帮我占着，我穿鞋呢')],
        ['转发好运', '转发这条，好运连连', READ],
        ['租裙子收费', '裙子超期了，一天十块', READ],
      ],
    },
    {
      asks: '她最爱给人评理',
      replies: [
        ['你来评评理', '我跟我妈吵架了，你来评评理', she('从头说，我搬好凳子了')],
        ['早点睡', '你早点睡', READ],
        ['借裙子不还', '借裙子不还，你评评理', READ],
      ],
    },
    {
      asks: '她最受不了话说一半',
      replies: [
        ['算了没事', '有件事，算了，没事', she('说！我今晚睡不着了')],
        ['一口气说完', '裙子洗干净，熨平，七点前送来', READ],
        ['晚安', '晚安', READ],
      ],
    },
    {
      asks: '她最不服输',
      replies: [
        ['别人的更好看', '楼上也有条红裙子，比你那条好看', she('不可能，我这条是你的正版')],
        ['你赢了', '行，你赢了', READ],
        ['送你了', '那条裙子，送你了', she('谢谢，早就当我的了')],
      ],
    },
    {
      asks: she('裙子挂你门上了，你欠我的三百呢'),
      replies: [
        ['马上还', '马上还你', she('好，我在楼下等着')],
        ['什么三百', '什么三百', she('截图我都留着呢')],
        ['在忙', '我在忙，晚点说', she('忙着打字吗')],
      ],
      also: ['girl_talk', '这条，我也不想回了'],
      deed: ['seen_chat', '已读'],
      tips: '拖动裙子给女孩',
    },
  ],
  game: {
    bedroom: picture(backdrop('bedroom', 'evening')),
    chat: chat({
      title: '好闺蜜',
      at: [-135, -145],
      size: [470, 690],
      messages: { my_chat: 'hers', her_chat: 'his', read_chat: 'herRead', seen_chat: 'hisRead' },
    }),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        slots: {
          phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 },
          dress: { wear: 'evening', color: 'red', hidden: true },
        },
        acts: {
          animation1: 'talk',
          animation2: { motion: 'stomp', mood: 'angry', seconds: 1, loop: false },
          animation4: { motion: 'happy', mood: 'joy', seconds: 1, loop: false },
          wins: { motion: 'handsOnHips', mood: 'smug' },
        },
      }),
      { at: [235, -465], scale: 1.04 },
    ),
    imgNode: group({ yi: carried(outfit('evening', { color: 'red' }), { at: [-160, 300], size: 112, hidden: true }) }),
  },
});

// An aunt wants to marry her niece off, today. Somebody in the family, on the wall, has a use for each of the young
// men, and in the end a very long arm: the last one turns round and sees the aunt.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, makeCharacter, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  conversation,
  DUEL,
  figure,
  headOf,
  picture,
  STRUCK,
  STRUCK_GREY,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, quarrelBars, TALKS } from './replyDuel.scene.ts';

const hidden = true;
const SKIN = '#ffcda5';
/** As long as it takes. */
const sleeve = {
  ...drawing(() => rect(0, 0, 60, 34, '#5fb8ff', 14)),
  insets: { left: 16, right: 16, top: 8, bottom: 8 },
};
/** Open, and longing to pat somebody. */
const hand = drawing(
  () =>
    [0, 1, 2, 3].map(i => rect(40, 4 + i * 15, 46 - Math.abs(i - 1) * 5, 14, SKIN, 7)).join('') +
    rect(4, 2, 50, 62, SKIN, 18) +
    rect(22, -14, 16, 32, SKIN, 8) +
    rect(-14, 10, 26, 44, '#5fb8ff', 8),
  () => ({ x: -14, y: -14, width: 104, height: 80 }),
);
const SHOU = [-92, -225] as const;
const niece = { wears: 'hoodie', color: 'sky', hair: 'ponytail' } as const;
/** Without the arm that can become so long. */
const oneArmed = drawing(
  () =>
    makeCharacter(person('woman', niece))
      .slots.filter(({ bone, hidden: isHidden }) => !isHidden && !bone.endsWith('armR'))
      .map(({ svg }) => svg)
      .join(''),
  () => ({ x: -120, y: 20, width: 240, height: 540 }),
);
/** Everybody who could need a young man hangs on the wall. */
const FAMILY = [
  headOf(person('oldMan')),
  headOf(person('farmer')),
  headOf(person('chef')),
  headOf(person('boy', { mood: 'smug' })),
  headOf(animal('dog', { mood: 'joy' })),
] as const;
const portraits = drawing(
  () =>
    rect(0, 0, 370, 104, '#b5713c', 12) +
    rect(8, 8, 354, 88, '#fff4de', 6) +
    FAMILY.map((head, i) => {
      const { x, y, width, height } = head.box();
      const scale = 74 / Math.max(width, height);
      const middle = `translate(${-x - width / 2} ${-y - height / 2})`;
      return `<g transform="translate(${45 + i * 70} 52) scale(${scale}) ${middle}">${head.svg()}</g>`;
    }).join(''),
  () => ({ x: 0, y: 0, width: 370, height: 104 }),
);
/** He dances on squares. */
const uncle = { wears: 'tshirt', color: 'red', slots: { beard: { look: 'moustache', hidden } } } as const;
const dances = { motion: 'dance', mood: 'joy' } as const;

export default conversation({
  id: 25754,
  name: '别给我介绍对象',
  title: '把相亲对象都推掉',
  loses: { at: 'score' },
  levelType: '搞笑',
  set: { reactsToDeeds: false },
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk(), who: ['nv', 'nvShen'] },
    yi_talk: { at: [95, 120] },
    shu_talk: { at: [285, 140], tail: 'right', who: 'after_8' },
    yi2_talk: { at: [20, 110] },
    nv2_talk: { at: [-250, 120] },
  },
  asks: 'yi_talk',
  replies: 'nv_talk',
  lines: {
    start: ['yi_talk', '来，大姨手里有八个好小伙'],
    lose: ['yi_talk', '就这么定了，明天见八个'],
    '804_1': ['shu_talk', '大妹子，是你拍我吗'],
    win: ['yi2_talk', '这个会跳广场舞，我自己留着了'],
    win2: ['nv2_talk', '大姨，我手里还有七个好大爷'],
  },
  steps: [
    {
      asks: '第一个，一顿八碗饭，嘴还刁',
      replies: [
        ['给厨师表哥', '表哥饭店正缺人，试菜的', '对呀，你表哥愁死了'],
        ['给种地二叔', '二叔地里有的是粮食', '他嘴刁，生玉米可不啃'],
        ['真能吃', '哇，胃口真好', '你喜欢是吧，记下了'],
      ],
    },
    {
      asks: '第二个，五点就起，满楼找人聊天',
      replies: [
        ['给爷爷', '爷爷四点半就起了，正缺个伴', '还真是，老头就缺人说话'],
        ['给小侄子', '让他叫侄子上学', '侄子五点，刚藏好作业'],
        ['挺健康的', '早睡早起，挺健康的', '你俩一个起，一个睡，互补'],
      ],
    },
    {
      asks: '第三个，不爱说话，就爱修东西',
      replies: [
        ['给小侄子', '侄子天天拆，他天天修', '他妈昨天刚拼回个闹钟'],
        ['给爷爷', '给爷爷修修收音机', '俩人坐一块，一天没一句话'],
        ['话少好', '话少好呀，我话多', '这不就配上了吗'],
      ],
    },
    {
      asks: '第四个，养了三百只鸡，都有名字',
      replies: [
        ['给种地二叔', '二叔种地，正缺鸡粪', '对呀，你二叔追着鸡要呢'],
        ['给厨师表哥', '给表哥的饭店送去', '那先炖哪只，大花还是二花'],
        ['蛋管够', '那鸡蛋管够了', '听见没，她都想到早饭了'],
      ],
    },
    {
      asks: '第五个，力气大，踩坏过三块地',
      replies: [
        ['给厨师表哥', '表哥天天揉面，正缺力气', '对呀，你表哥揉得直哭'],
        ['给种地二叔', '二叔的牛罢工了，请他顶两天', '你二叔一共就三块地'],
        ['他累不累', '那他累不累呀', '哟，知道心疼了'],
      ],
    },
    {
      asks: '第六个，会写诗，专写月亮',
      replies: [
        ['给旺财', '旺财也爱月亮，让他俩聊', '还真是，它一叫就是半宿'],
        ['给爷爷', '让他念给爷爷听', '爷爷耳背，得喊着念'],
        ['真浪漫', '真浪漫呀', '记下了，让他今晚写你'],
      ],
    },
    {
      asks: '第七个，黏人，带娃从没跟丢过',
      replies: [
        ['给小侄子', '侄子一放学就没影，正缺人跟', '对对，他妈追坏三双鞋了'],
        ['给旺财', '让他天天跟着旺财', '旺财也黏人，他俩谁跟谁呀'],
        ['我也黏人', '我也黏人', '绝配，胶水都省了'],
      ],
    },
    {
      asks: '第八个我带来了，就站我后面',
      also: ['yi_talk', '他背着身，等你拍他呢'],
      replies: [
        ['给爷爷', '也给爷爷作伴', '你爷爷有伴了，他就剩你了'],
        ['我不在家', '大姨，我今天不在家', '不在家，那谁在说话'],
        ['我肚子疼', '我肚子疼', '他会按摩，更好了'],
      ],
      deed: ['nv_talk', '我的胳膊，今天说什么也得够着'],
      tips: '拖动女孩的手到大姨身后那人的肩膀',
    },
  ],
  things: { shou: { what: hand, at: SHOU, size: 90, behind: 7 } },
  room: {
    room: picture(backdrop('livingRoom', 'festive')),
    family: picture(portraits, { at: [-186, 205], size: [370, 104] }),
  },
  game: {
    after_8: figure(
      person('oldMan', {
        ...uncle,
        acts: { animation: { motion: 'idle', view: 'back' }, at_804_1: { motion: 'idle', mood: 'love' } },
      }),
      { at: [290, -430], hidden },
    ),
    gebo: picture(sleeve, { at: [-152, -92], anchor: [0, 0.5], hidden }),
    yi: figure(
      person('oldWoman', {
        wears: 'cardigan',
        color: 'wine',
        slots: STRUCK_GREY,
        acts: { ...DUEL, at_804_1: { motion: 'still', mood: 'shy' } },
      }),
      { at: [95, -465], scale: [-1.12, 1.12] },
    ),
    nv: figure(person('woman', { ...niece, slots: STRUCK, acts: DUEL }), ON_LEFT),
    nvShen: picture(oneArmed, { at: [-185, -163], scale: 1.12, hidden }),
    jian: area([150, 150], { at: [290, -155] }),
    bars: quarrelBars('我', '大姨'),
  },
  pages: {
    win: {
      park: picture(backdrop('park', 'evening')),
      yi2: figure(
        person('oldWoman', { wears: 'cardigan', color: 'wine', acts: { animation: dances, animation1: dances } }),
        {
          at: [20, -430],
        },
      ),
      shu2: figure(
        person('oldMan', { ...uncle, acts: { animation: dances, at_win2: { motion: 'still', mood: 'shocked' } } }),
        {
          at: [235, -430],
        },
      ),
      nv2: figure(
        person('woman', {
          ...niece,
          mood: 'joy',
          acts: TALKS,
          slots: { yin: { icon: 'radio', at: 'handRight', size: 110 } },
        }),
        { at: [-245, -490] },
      ),
    },
  },
});

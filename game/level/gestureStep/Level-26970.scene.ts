// A girl does her homework while her mother looks in at the door. Her
// brother has been on the toilet for an hour. Mothers have mothers, too.

import { byItself, person } from '../../../art/index.ts';
import { backdrop, button, figure, group, noted, picture } from '../../../workshop/kit/index.ts';
import { confetti, halves, heads, pair, portrayed, sortingScene, TAKES } from './sorting.scene.ts';

const hidden = true;
const phone = { icon: 'mobile-phone', at: 'handRight', size: 80 } as const;

const sister = person('schoolgirl', {
  idle: 'daiji',
  mood: 'bored',
  slots: { yanjing: { look: 'glasses', hidden }, erji: { look: 'headphones', hidden } },
  acts: { ...TAKES, ku: { motion: 'cry', mood: 'cry' }, xiao: { motion: 'laugh', mood: 'joy' } },
});
const brother = person('schoolboy', {
  idle: 'daiji',
  mood: 'wink',
  acts: { ...TAKES, ku: { motion: 'cry', mood: 'cry' }, xiao: { motion: 'laugh', mood: 'joy' } },
});
const mother = person('mother', {
  mood: 'angry',
  slots: { shouji: { ...phone, hidden }, dongxi: { icon: 'icon:video-game', at: 'handRight', size: 90, hidden } },
  acts: {
    animation2: { motion: 'point', mood: 'angry' },
    animation4: { motion: 'scared', mood: 'shocked', shows: ['shouji'] },
    ju: { motion: 'holdUp', mood: 'angry', shows: ['dongxi'] },
    zhan: { motion: 'phone', mood: 'joy', shows: ['shouji'] },
  },
});

/** The winner of today. */
const board = (winner: string, map: number) =>
  group({ [`pai${map}`]: button(`今日结算：${winner}`, [480, 120], {}, { letters: 44 }) }, { at: [0, -600], hidden });

export default sortingScene({
  id: 26970,
  name: '妈妈在门口盯着',
  title: '哪些能让妈妈看见',
  closes: '10013',
  levelType: '搞笑',
  view: portrayed(backdrop('bedroom'), sister, mother, [1.15, 0.9]),
  sounds: { e2: { sound: 'swipe' }, door: { sound: 'door' } },
  bubbles: {
    nodeTalk: { at: [235, 90], who: 'mama', tail: 'right', mood: 'angry' },
    nodeTalk2: { at: [-225, -30], who: ['kaichang1', 'leftSpine1'], mood: 'sad' },
    nodeTalk3: { at: [-40, -30], who: 'kaichang2' },
    talkMother: { at: [-30, 60], who: ['map4Mama', 'map3Mama'], mood: 'happy' },
    talkGrandma: { at: [265, 105], who: 'waipo', tail: 'right', mood: 'angry' },
    ...heads({ voice: 'girl', mood: 'sad' }, { voice: 'boy', mood: 'happy' }, 80),
  },
  lines: {
    '10001': ['nodeTalk', '写不完，谁都别想玩'],
    '10002': ['nodeTalk2', '妈，你看着我，我写不出来'],
    '10003': ['nodeTalk3', '妈，我肚子疼，去一下厕所'],
    '10004': ['nodeTalk', '五分钟，我给你数着'],
    '10005': ['talkRight', '别怕，妈妈看书只看封面'],
    '10006': ['talkMother', '这是什么，谁放在这儿的'],
    '10007': ['talkLeft', '是弟弟的，他刚出厕所'],
    '10008': ['talkRight', '我一直蹲着，什么都不知道'],
    '10009': ['talkMother', '都写完了，那我不用躲着玩了'],
    '10010': ['talkGrandma', '饭都凉了，还看手机'],
    '10011': ['talkMother', '妈，我在学做菜'],
    '10012': ['nodeTalk2', '原来妈妈也有妈妈盯着'],
    '10013': ['talkGrandma', '都别看了，吃饭'],
  },
  items: [
    {
      name: '字典',
      what: noted('icon:closed-book', '里面是饼干'),
      to: 'left',
      left: '翻一页吃一块，看着特别用功',
      right: '摆外面去，多像爱学习',
    },
    {
      name: '漫画',
      what: noted('magazine', '学习用的'),
      to: 'right',
      left: '妈妈只看见两个小人打架',
      right: '看到第八本，腿都麻了',
    },
    {
      name: '台灯',
      what: 'lamp',
      to: 'left',
      left: '灯亮着，妈妈的脸咋也亮着',
      right: '别开灯，我在装肚子疼',
    },
    {
      name: '游戏机',
      what: noted('icon:video-game', '背单词用'),
      to: 'right',
      left: '说背单词，它叮一声，全完了',
      right: '背到第九关了，单词还没出来',
    },
    {
      name: '听力耳机',
      what: noted(byItself({ look: 'headphones' }), '其实听雨声'),
      to: 'left',
      left: '戴上听雨，她以为我在听英语',
      right: '不行，戴上就听不见妈妈来了',
    },
    {
      name: '薯片',
      what: noted('snackBag', '数数教具'),
      to: 'right',
      left: '我说在数数，妈妈问数到几了',
      right: '先含软再嚼，一点声音都没有',
    },
    {
      name: '卷子',
      what: noted('icon:page-facing-up', '只写了名字'),
      to: 'left',
      left: '先写个名字，看着就很认真',
      right: '谢谢，这纸有点硬',
    },
    {
      name: '冰棍',
      what: noted('popsicle', '物理实验'),
      to: 'right',
      left: '实验还没开始，妈妈比它还冷',
      right: '化了就冲走，没有证据',
    },
    {
      name: '眼镜',
      what: noted(byItself({ look: 'glasses' }), '没有镜片'),
      to: 'left',
      left: '戴上它，发呆也像在思考',
      right: '里面全是水汽，戴了更看不见',
    },
    {
      name: '枕头',
      what: noted('pillow', '写字垫手'),
      to: 'right',
      left: '我一趴下，妈妈就咳嗽',
      right: '浴缸里铺上它，比床还舒服',
      rests: { at: [310, -530], size: 100 },
    },
    {
      name: '地球仪',
      what: noted('icon:globe-showing-asia-australia', '是存钱罐'),
      to: 'left',
      left: '妈妈以为我找国家，我在数钱',
      right: '世界这么大，我只想蹲着',
      rests: { at: [-320, -530], size: 84 },
    },
    {
      name: '手机',
      what: noted('phone', '查资料用'),
      to: 'right',
      left: '我还没碰到，妈妈的手先到了',
      right: '资料没查，妈妈给我点了个赞',
    },
    {
      name: '牛奶',
      what: 'icon:glass-of-milk',
      to: 'left',
      left: '妈妈端来的，她兜里叮了一声',
      right: '在厕所喝这个，我说不清楚',
    },
    {
      name: '小黄鸭',
      what: noted('rubberDuck', '浮力作业'),
      to: 'right',
      left: '它一叫，我的浮力就没了',
      right: '有它陪，我肚子还能疼一小时',
      rests: { at: [225, -530], size: 80 },
    },
    {
      name: '奖状',
      what: noted('certificate', '自己画的'),
      to: 'left',
      left: '自己发的，妈妈站得远，看不清',
      right: '上面是姐姐的名字，贴了也白贴',
      rests: { at: [-225, -530], size: 84 },
    },
    {
      name: '水枪',
      what: noted('icon:water-pistol', '浇花用'),
      to: 'right',
      left: '家里没花，我的作业先湿了',
      right: '在这儿滋水，不算闯祸',
    },
  ],
  game: {
    map1: group({
      room: picture(backdrop('bedroom')),
      kaichang1: figure(sister, { at: [-210, -460], scale: 0.95 }),
      mama: figure(mother, { at: [230, -400], scale: 0.9 }),
      kaichang2: figure(brother, { at: [600, -460], scale: 0.95 }),
    }),
    map2: group(
      {
        places: halves(backdrop('bedroom'), backdrop('bathroom')),
        toilet: picture('toilet', { stands: [78, -285], size: 190 }),
        leftSpine2: figure(mother, { at: [-570, -290], scale: 0.85, starts: 'animation2' }),
        ...pair(sister, brother, ['妈妈看得见', '妈妈看不见'], 1.12),
      },
      { hidden },
    ),
    map3: group(
      {
        room: picture(backdrop('livingRoom')),
        map3Mama: figure(mother, { at: [-35, -380], scale: 0.82 }),
        waipo: figure(person('oldWoman', { mood: 'angry', acts: { animation2: 'point' } }), {
          at: [265, -340],
          scale: 0.8,
        }),
        jiesuan3: board('外婆胜', 3),
        shiningParticle: confetti(),
      },
      { hidden },
    ),
    map4: group(
      {
        room: picture(backdrop('bedroom')),
        map4Mama: figure(mother, { at: [-35, -270], scale: 0.9, starts: 'ju' }),
        jiesuan4: board('妈妈胜', 4),
      },
      { hidden },
    ),
  },
});

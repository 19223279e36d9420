// Ten at night, and a boy remembers what he needs at school tomorrow. It is all in the flat, as part of something else.

import { type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { asking } from './asking.scene.ts';

const at = (place: number, size = 104) => [((place % 5) - 2) * 144, 196 - Math.floor(place / 5) * 150, size] as const;
const thing = (name: string, icon: PropName, place: number, says: string, size?: number) =>
  ({ name, icon, at: at(place, size), says: ['mother', says] }) as const;

export default asking({
  id: 30797,
  name: '凑齐十五样',
  title: '凑齐明天要带的十五样',
  levelType: '搞笑',
  askAt: [0, 318],
  shelves: [138, -12, -162],
  basket: [190, -440],
  view: { at: [0, -290], width: 740 },
  bubbles: {
    boy: { at: [180, -275], tail: 'right', voice: 'boy' },
    mother: { at: [-190, -262], voice: 'woman' },
  },
  lines: {
    start: ['boy', '妈，我想起来了，明天手工课'],
    win: ['boy', '还有一样，要带一位家长'],
    win2: ['mother', '带你爸，他在家也是摆设'],
  },
  vain: { else: ['mother', '那个拆不出来，再找找'] },
  behind: {
    room: picture(backdrop('room', 'night')),
    motherSk: figure(
      person('mother', {
        wears: 'pyjamas',
        mood: 'sleepy',
        acts: { at_win: { motion: 'still', mood: 'dizzy' }, at_win2: { motion: 'idle', mood: 'smug' } },
      }),
      { at: [-200, -590], scale: 0.6 },
    ),
    boySk: figure(person('boy', { wears: 'pyjamas', mood: 'happy' }), { at: [190, -590], scale: 0.66 }),
  },
  rounds: [
    { asks: '要带一片树叶', picks: ['plant'] },
    { asks: '要带一个纸筒', picks: ['paper'] },
    { asks: '要带五根羽毛', picks: ['duster'] },
    { asks: '要带两颗纽扣', picks: ['coat'] },
    { asks: '要带一团毛线', picks: ['scarf'] },
    { asks: '要带几块小石子', picks: ['tank'] },
    { asks: '要带一个瓶盖', picks: ['bottle'] },
    { asks: '要带一枚硬币', picks: ['pig'] },
    { asks: '要带半个蛋壳', picks: ['egg'] },
    { asks: '要带一张红纸', picks: ['couplet'] },
    { asks: '要带一个小铃铛', picks: ['cat'] },
    { asks: '要带一根带子', picks: ['shoe'] },
    { asks: '要带一块花布', picks: ['curtain'] },
    { asks: '要带两节电池', picks: ['remote'] },
    { asks: '要带一张全家福', picks: ['photo'] },
  ],
  goods: {
    plant: thing('盆栽', 'icon:potted-plant', 7, '就剩这一片了，轻点揪'),
    paper: thing('卫生纸', 'icon:roll-of-paper', 2, '剩下半卷，全家省着用'),
    duster: thing('鸡毛掸子', 'featherDuster', 10, '拿走吧，反正打不着你'),
    coat: thing('大衣', 'icon:coat', 0, '你爸明天敞着怀上班'),
    scarf: thing('围巾', 'icon:scarf', 13, '拆到一半，还能当领带'),
    tank: thing('鱼缸', 'fishTank', 4, '鱼也没睡，瞪着咱俩'),
    bottle: thing('酱油瓶', 'sauceBottle', 9, '没盖的酱油，今晚得喝完'),
    pig: thing('存钱罐', 'piggyBank', 6, '晃了二十分钟，出来一毛'),
    egg: thing('鸡蛋', 'icon:egg', 14, '行，十点半吃个炒鸡蛋', 76),
    couplet: thing('对联', 'couplet', 1, '上联没了，下联自己过年'),
    cat: thing('猫', 'icon:cat', 12, '它明天又要偷偷进屋了'),
    shoe: thing('球鞋', 'icon:running-shoe', 5, '你明天穿拖鞋上体育课'),
    curtain: thing('窗帘', 'curtains', 3, '剪一个角，对面看不出来'),
    remote: thing('遥控器', 'remote', 11, '你爸问起来，就说坏了'),
    photo: thing('照片', 'photo', 8, '这张你闭着眼，正好'),
  },
});

// He won't take her red packet, and has seven reasons. What he wears and holds speaks against them. His hat takes it. It has been to and fro for years.

import { person } from '../../../art/index.ts';
import {
  AT_PEACE,
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30201,
  name: '过年也要吵一架',
  title: '把红包送出去',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -75], width: 750 },
  bubbles: {
    girl_talk: { ...leftTalk(), who: 'girl' },
    boy_talk: { ...rightTalk(), mood: 'angry', who: 'boy' },
  },
  asks: 'boy_talk',
  replies: 'girl_talk',
  faces: {
    '101_1': 'worried',
    '201_1': 'worried',
    '301_1': 'worried',
    '401_1': 'worried',
    '501_1': 'worried',
    '601_1': 'worried',
  },
  lines: {
    start: ['girl_talk', '妈说了，红包送不出去，我别回家'],
    lose: ['boy_talk', '哎，你怎么真拿回去了'],
    win: ['boy_talk', '行行，我收下，咦，这红包咋这么眼熟'],
    win2: ['girl_talk', '去年你塞我的，今年还你'],
  },
  steps: [
    {
      asks: '快拿回去，我天天下馆子，不缺钱',
      replies: [
        ['馆子给泡面', '哪家馆子，给你泡的面', '这是招牌菜，就是没菜'],
        ['给你压岁', '不给你花，给你压岁的', '我重，不用压'],
        ['嫌少呀', '你是不是嫌少', '多少，我都不要'],
      ],
    },
    {
      asks: '我都三十了，早不是小孩了',
      replies: [
        ['那这球球帽', '三十了，还戴妈织的球球帽', '妈说，三十也得戴'],
        ['我更不小', '我都三十五了', '那你留着，给自己压岁'],
        ['那你给我', '那该你给我发了', '你看，你也不当我是小孩'],
      ],
    },
    {
      asks: '你挣钱不容易，看，钱都磨毛了',
      replies: [
        ['钱没毛', '毛的是红包，钱没毛', '也对，钱又不掉毛'],
        ['风吹的', '路上风大，吹毛的', '风大，你快回去'],
        ['比你容易', '再不容易，也比你强', '那我更不能要了'],
      ],
    },
    {
      asks: '你给我，那我也得给你包一个',
      replies: [
        ['先收我的', '行，你先收我的，再包给我', '那我得先找个红包皮'],
        ['我不要你的', '我可不要你的', '那我也不要你的，扯平'],
        ['包大点', '行，那你包个大点的', '包不起，你快拿走'],
      ],
    },
    {
      asks: '你再塞，我可就喊妈了',
      replies: [
        ['妈让塞的', '喊吧，就是妈让我塞的', '那不能喊，她得帮你'],
        ['我也会喊', '我也会喊，我嗓门大', '那一起喊，看她帮谁'],
        ['那不塞了', '别喊，我不塞了', '这就对了'],
      ],
    },
    {
      asks: '我数到三，你给我装回去',
      replies: [
        ['我数到二', '我数到二，你给我拿着', '你怎么还抢跑'],
        ['你数吧', '你数吧，数完我再走', '一，二，三，装好了，走'],
        ['我不识数', '我不识数', '那红包里，你怎么数的'],
      ],
    },
    {
      asks: '你看，口袋都缝死了，就头上宽敞',
      replies: [
        ['下次再给', '那下次你穿有口袋的'],
        ['塞你鞋里', '那塞你鞋里'],
        ['扫码吧', '那你扫我一下'],
      ],
      deed: '你帽子里有地方，我走了',
      tips: '上滑她的衣兜，|拖动红包给弟弟',
    },
  ],
  game: {
    hall: picture(backdrop('hallway')),
    couplet: picture('couplet', { at: [0, 60], size: 300 }),
    girl: figure(
      person('woman', {
        wears: 'trenchCoat',
        slots: {
          ...STRUCK,
          scarf: { look: 'scarf', color: 'red' },
          doudai: { icon: 'red-envelope', at: 'chest', size: 64, dx: 42, dy: 120, turn: 14 },
        },
        acts: { ...DUEL, animation3: AT_PEACE, runs: { motion: 'run', mood: 'joy' } },
      }),
      ON_LEFT,
    ),
    boy: figure(
      person('man', {
        color: 'orange',
        slots: {
          ...STRUCK,
          hat: { look: 'beanieHat', color: 'blue' },
          mian: { icon: 'draw:cupNoodles', at: 'handRight', size: 92 },
          na: { icon: 'red-envelope', at: 'handLeft', size: 100, flip: true, hidden: true },
          hongbao: { icon: 'red-envelope', at: 'head', size: 100, dy: 30, z: 99, flip: true, hidden: true },
        },
        acts: {
          ...DUEL,
          animation3: { motion: 'still', mood: 'shocked' },
          at_lose: { motion: 'talk', mood: 'shocked' },
        },
      }),
      ON_RIGHT,
    ),
    imgNode: group({
      slideBox_1: touched([290, 330], { at: [-150, -210] }),
      moveBox_1: carried('icon:red-envelope', { at: [-100, -225], size: 120, hidden: true }),
    }),
    checkArea: area([220, 560], { at: [185, -180] }),
    bars: quarrelBars('我', '弟弟'),
  },
});

// An old gatekeeper looks closely at whoever comes at night, and sings a little ghost to sleep. In the morning a policeman says that this gate was pulled down thirty years ago.

import { person } from '../../../art/index.ts';
import { backdrop, carried, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, PAIR, rightTalk, VISITING, VISITOR } from './replyDuel.scene.ts';

const hidden = true;

export default conversation({
  id: 25750,
  name: '半夜四个访客',
  title: '看仔细了，再让人进门',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    men_talk: { ...leftTalk('oldMan'), who: 'men' },
    ke_talk: { ...rightTalk('man'), who: 'visitors' },
    jing_talk: { at: [30, 200], voice: 'man' },
  },
  asks: 'ke_talk',
  replies: 'men_talk',
  lines: {
    '10001': ['men_talk', '我守夜三十年，谁也别想混进来'],
    '10002': ['ke_talk', '大爷，那我们可都进去了'],
    '10003': ['jing_talk', '大爷，这大门三十年前就拆了'],
    '10003_2': ['men_talk', '怪不得，没人给我发工资'],
  },
  steps: [
    {
      asks: '大爷开门，我来修空调',
      replies: [
        ['你扛着啥', '空调都扛出来了，你修的是门吧', '我，我拿回家慢慢修'],
        ['请进', '快进去，热坏了', '谢谢，一会儿还得来一趟'],
        ['修冰箱吗', '冰箱修不修', '修，冰箱在几楼'],
      ],
    },
    {
      asks: '我住这儿，你看我穿着睡衣呢',
      replies: [
        ['吊牌没剪', '睡衣的吊牌还挂着，现买的吧', '这，这是我家的门牌'],
        ['那请进', '穿睡衣的都是自己人', '下次我穿拖鞋来'],
        ['晚安', '晚安，盖好被子', '好嘞，谁家被子厚'],
      ],
    },
    {
      asks: '我是新来的保安，来换你的班',
      replies: [
        ['敬个礼', '保安？先敬个礼我看看', '举手？我举，两只都举了'],
        ['太好了', '太好了，钥匙给你', '全小区的？那我慢慢搬'],
        ['几点换', '你们几点换班', '你睡着就换'],
      ],
    },
    {
      asks: '爷爷，我睡不着，没人敲木鱼哄我',
      replies: [
        ['回家睡', '回家睡去', '我家在一百年前，好远'],
        ['数羊', '你数羊', '羊看见我，都跑了'],
        ['给你开灯', '爷爷给你开灯', '一开灯，我就没了'],
      ],
      deed: ['ke_talk', '咚，咚，咚，真好听，我困了'],
      tips: '拖动棒棒糖到木鱼',
    },
  ],
  game: {
    street: picture(backdrop('street', 'night')),
    gz: picture('palaceGate', { at: [0, -60], size: 330 }),
    men: figure(
      person('oldMan', { wears: 'police', slots: { ...STRUCK, hat: { look: 'policeHat' } }, acts: DUEL }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(
        person('worker', {
          mood: 'smug',
          slots: { kongtiao: { icon: 'draw:airConditioner', at: 'handLeft', size: 200 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r2: figure(
        person('man', {
          wears: 'pyjamas',
          color: 'sky',
          slots: { diaopai: { icon: 'label', at: 'chest', size: 70, dx: 46 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r3: figure(
        person('thief', { acts: { ...VISITOR, animation2: { motion: 'scared', mood: 'shocked' } } }),
        VISITING,
      ),
      r4: figure(person('girl', { skin: 'pale', wears: 'sundress', color: 'white', mood: 'sleepy', acts: VISITOR }), {
        ...VISITING,
        scale: 1.2,
      }),
    }),
    last: figure(person('policeman', { acts: { animation: 'talk' } }), BETWEEN),
    imgNode: group({
      muyutarget: picture('woodenFish', { at: [0, -400], size: 130 }),
      bangbangtangDrag: carried('icon:lollipop', { at: [265, -270], size: 110, hidden }),
    }),
  },
});

// The sea is frozen, and a woman takes the dragon king home, ice and all. When he has thawed, so has her floor.
// She melts him for his own sake, and her floor pays for it.

import { person } from '../../../art/index.ts';
import { backdrop } from '../../../workshop/kit/index.ts';
import { KING, kingSlots } from './myths.scene.ts';
import { thawing } from './thawing.scene.ts';

const king = (mood: 'cold' | 'happy') =>
  person('emperor', {
    ...KING,
    mood,
    slots: kingSlots,
    acts: {
      animation: { motion: mood === 'cold' ? 'still' : 'thumbsUp', mood },
      at_win3: { motion: 'shake', mood: 'shy' },
    },
  });
const woman = person('woman', {
  wears: 'hoodie',
  color: 'orange',
  hair: 'bob',
  mood: 'happy',
  acts: {
    while: { motion: 'think', mood: 'happy' },
    while_7: { motion: 'hug', mood: 'cold' },
    while_10: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'point', mood: 'smug' },
  },
});

export default thawing({
  id: 30796,
  name: '捡了个冰冻龙王',
  title: '用九个办法给龙王解冻',
  room: backdrop('room'),
  side: 1,
  finder: woman,
  voice: 'woman',
  frozen: king('cold'),
  thawed: king('happy'),
  hug: '拖动女人到冰块',
  lines: {
    found: ['talk2', '哇东海都结冰了，龙王变成冰冻美男了，赶紧带回家！', 4],
    start: ['talk1', '得想办法给龙王解冻', 1.5],
    win: ['talk3', '你救了我，想要什么补偿', 2.5],
    win2: ['talk1', '先把我家地拖了'],
    win3: ['talk3', '我只会发水，没学过拖地'],
    lose: ['talk1', '呜呜呜，白忙活了', 2],
    not_9: ['talk1', '窗帘拉着，镜子照不着太阳'],
    warn_hammerBox: ['talk1', '锤子没轻没重，别把他敲飞了'],
    cup: ['talk1', '空杯子，先去接点热水'],
    else: ['talk1', '光摸不化，我试过舌头'],
  },
  says: {
    1: ['talk1', '电钻来了，帅哥捂好耳朵'],
    2: ['talk1', '铲雪三十一次，记你账上'],
    3: ['talk1', '多喝热水，外敷也行'],
    4: ['talk1', '一锥一个眼，快成藕了'],
    5: ['talk1', '开到最大，电费算东海的'],
    6: ['talk1', '撒点盐，怎么有点饿了'],
    7: ['talk1', '抱一下，他暖了，我凉了'],
    8: ['talk1', '磨一磨，鳞片都反光了'],
    9: ['talk1', '晒晒太阳，补补钙'],
    10: ['talk3', '劲太大了，本王飞回东海了'],
  },
});

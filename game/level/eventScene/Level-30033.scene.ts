// She is grown up and has a flat of her own. Her mother has the key, the cat and the air vent, and has phoned him already.

import { person } from '../../../art/index.ts';
import { eavesdrop } from './eavesdrop.scene.ts';

export default eavesdrop({
  id: 30033,
  name: '小声点我妈在',
  title: '帮情侣跟男友安心通话',
  caller: 'woman',
  wears: 'hoodie',
  listener: person('mother', {
    pose: 'desk',
    hair: 'curly',
    color: 'purple',
    mood: 'evil',
    acts: { at_lose: { motion: 'phone', mood: 'evil' } },
  }),
  wall: 'day',
  curtain: 'teal',
  says: [
    '猫走了，昨晚谁进来给我盖被子',
    '锁上了，昨晚外面有人哈气画心',
    '拉上了，半夜谁老给我点赞',
    '拔了，上面那位老冲我眨眼',
    '挡上了，昨晚我抱的那位出汗了',
    '进桶了，谁嗑的瓜子，都发芽了',
    '没人，要出差的那位打了个嗝',
    '封上了，昨晚数脚，我有四只',
    '拍平了，楼上没人住，谁打呼',
    '堵上了，他咋还那么小声',
  ],
  found: [
    '喵，小伙子，房贷还完没',
    '门都不锁，等谁呢，等妈呢',
    '妈在擦窗户，擦两小时了',
    '妈在直播间给你俩刷了个火箭',
    '监控清楚，他牙上有韭菜',
    '抱紧点，妈在熊里给你取暖',
    '妈给你浇花，顺便开朵花',
    '妈收拾行李，跟你一块去见他',
    '这边我捂热了，你睡那边',
    '上面信号好，你俩说大声点',
  ],
  lines: {
    start: '我妈又躲屋里偷听，他也跟着小声',
    call: '喂，这回真没人',
    lose: '我妈接过去了，聊了四十分钟',
    late: '坏了，我妈自己钻出来了',
    win: '喂，查过了，一个妈都没有',
    win2: '小声点，我妈也在',
  },
});

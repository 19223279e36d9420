// Winter holidays, and she wants to phone her boyfriend. Her mother is
// in the suitcase, under the quilt, at the window of the twelfth floor.

import { person } from '../../../art/index.ts';
import { eavesdrop } from './eavesdrop.scene.ts';

export default eavesdrop({
  id: 25406,
  name: '情侣寒假',
  title: '情侣寒假',
  caller: 'woman',
  wears: 'pyjamas',
  listener: person('mother', { pose: 'desk', mood: 'smug', acts: { at_lose: { motion: 'phone', mood: 'smug' } } }),
  wall: 'evening',
  curtain: 'red',
  says: [
    '猫也不行，它跟我妈好',
    '锁上，咦，我妈的拖鞋不在门口',
    '十二楼也不保险',
    '拔了，咦，谁拿它查过公交',
    '挡上了，里头我妈拎着水果',
    '刚才朝我眨眼，进桶里眨去',
    '这花从来不开，还老偷听',
    '贴好了，咦，我给他织的围巾呢',
    '拍平了，没人，我妈到底去哪了',
    '三天没洗，谁也别想趴那',
  ],
  found: [
    '喵，跟谁打电话呢',
    '门没锁，妈就当你请我了',
    '十二楼风真大，你俩接着聊',
    '妈学会视频了，厉害吧',
    '监控里看，这小伙还行',
    '熊里真热，你俩快点聊',
    '给妈浇点水，蹲半天了',
    '妈就在箱子里找双袜子',
    '被窝真暖和，他家几口人',
    '这上面听得最清楚',
  ],
  lines: {
    start: '想打给男朋友，我妈又躲哪偷听呢',
    call: '喂，想我没，我妈不在',
    lose: '我妈接过去了，先问他挂了几科',
    late: '坏了，我妈找过来了',
    win: '喂，怪了，我妈真不在家',
    win2: '在我家呢，穿着拖鞋给我围围巾',
  },
});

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
  listener: person('mother', { pose: 'desk', mood: 'smug' }),
  wall: 'evening',
  curtain: 'red',
  says: [
    '猫也不行，它跟我妈好',
    '锁上，拖鞋声都进不来',
    '十二楼也不保险',
    '插头拔了，我妈就不能视频了',
    '书终于派上用场了',
    '它昨天眨眼了，真的',
    '这花从来不开，还老偷听',
    '贴好了，我妈钻不进去了',
    '拍平了，下面没人',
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
    start: '放寒假了，想给男朋友打电话，可我妈哪都在',
    call: '喂，想我没，我妈不在',
    lose: '我妈接过去了，先问他挂了几科',
    late: '坏了，我妈找过来了',
    win: '喂，终于没人了，想我没',
    win2: '想，阿姨也想你，她在我家呢',
  },
});

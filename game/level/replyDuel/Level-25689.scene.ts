// A couple quarrels who loves the other more, and neither wants to lose. Their neighbour upstairs
// has listened for an hour, and it has struck him like lightning: they hear it, and wonder. He has to top everything she has done for love.

import { person } from '../../../art/index.ts';
import { AT_PEACE, backdrop, conversation, figure, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { ARGUES, BETWEEN, leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 25689,
  name: '吵架不能输',
  title: '证明你更爱她',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { ...leftTalk('man'), who: 'nan' },
    nv_talk: { ...rightTalk('woman'), who: 'nv' },
    lin_talk: { at: [0, 205], voice: 'man', who: 'after_10003_2' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '我爱你多一点，不服来辩'],
    '10002': ['nv_talk', '我赢了，以后碗都归你洗'],
    '10003': ['nv_talk', '好吧，你爱我多那么一丁点'],
    '10003_2': ['lin_talk', '你俩太肉麻，把楼上的我雷着了'],
  },
  steps: [
    {
      asks: '我把最后一个鸡腿给你了',
      replies: [
        ['我把皮给你', '我把皮剥给你，皮才是灵魂', '你，你居然懂我'],
        ['我吃完了', '嗯，我早就吃完了', '骨头都没给我剩'],
        ['我不爱鸡腿', '没事，反正我不爱吃鸡腿', '那我白感动了'],
      ],
    },
    {
      asks: '我手机里全是你的照片',
      replies: [
        ['内存满了', '我为了存你，把游戏都删了', '游戏都删了，这是真爱'],
        ['我也有', '我也有一张，身份证那张', '你怎么专挑那张'],
        ['删两张吧', '删两张吧，都闭着眼', '那是你拍的'],
      ],
    },
    {
      asks: '下雨天我给你送过伞',
      replies: [
        ['伞都歪你那', '那天回来，我半边身子是湿的', '怪不得你那天打喷嚏'],
        ['伞呢', '那把伞呢，我还没找着', '在你背后，三年了'],
        ['我有雨衣', '其实我带了雨衣', '那你不早说'],
      ],
    },
    {
      asks: '打雷光打楼上，我先捂你耳朵',
      replies: [
        ['也捂着你', '我也捂着你的，手麻了都没松', '怪不得，我当雷停了'],
        ['没打雷呀', '我没听见打雷呀', '我捂着呢，你当然没听见'],
        ['我不怕雷', '没事，我不怕打雷', '那我白捂了'],
      ],
    },
    {
      asks: '我熬了三夜，为你学会红烧肉',
      replies: [
        ['我全吃了', '咸成那样，我还添了三碗饭', '真爱，咦，楼上又劈了一下'],
        ['我妈做得好', '我妈做得比这个好', '那你回你妈那儿吃'],
        ['有点糊', '就是有点糊', '糊的是锅'],
      ],
    },
    {
      asks: '那你说，我哪里最好看',
      replies: [
        ['你的黑眼圈', '黑眼圈，那是为我炖肉熬的', '呜，我不吵了'],
        ['你的包', '你的包最好看', '那你跟包过吧'],
        ['你的眼睛', '眼睛最好看', '就夸一半，眼睛下面呢'],
      ],
    },
  ],
  game: {
    bedroom: picture(backdrop('bedroom', 'night')),
    after_10003_2: figure(
      person('man', {
        wears: 'pyjamas',
        color: 'grey',
        hair: 'messy',
        hairColor: 'black',
        mood: 'dizzy',
        slots: {
          soot: { look: 'dirty' },
          bolt: { ...STRUCK.bolt, hidden: false },
          pillow: { icon: 'draw:pillow', at: 'handLeft', size: 120 },
        },
        acts: { animation: { motion: 'shake', mood: 'dizzy' }, animation1: { motion: 'shake', mood: 'dizzy' } },
      }),
      BETWEEN,
    ),
    nan: figure(person('man', { wears: 'pyjamas', hair: 'messy', acts: ARGUES }), ON_LEFT),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        hair: 'bob',
        slots: { bags: { look: 'eyeBags' } },
        acts: { ...ARGUES, animation3: AT_PEACE },
      }),
      ON_RIGHT,
    ),
    hearts: hearts(3),
  },
});

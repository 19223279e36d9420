// He has written her a letter, and a single stroke turns it into an insult. He posts
// it when he thinks that it is right. She has had the first draft since Monday.

import { person } from '../../../art/index.ts';
import { backdrop, button, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const reader = {
  wears: 'sundress',
  slots: { letter: { icon: 'love-letter', at: 'handLeft', size: 110 } },
} as const;
const ending = {
  park: picture(backdrop('park')),
  jiesuan_nan: figure(
    person('man', {
      wears: 'suit',
      mood: 'shy',
      acts: {
        animation: 'still',
        at_win: { motion: 'happy', mood: 'happy' },
        at_lose: { motion: 'talk', mood: 'smug' },
      },
    }),
    { at: [-170, -480] },
  ),
  jiesuan_nv: figure(
    person('woman', {
      ...reader,
      mood: 'shy',
      acts: {
        animation: 'still',
        at_win2: { motion: 'talk', view: 'left', mood: 'happy' },
        at_win3: { motion: 'happy', mood: 'happy' },
        at_lose2: { motion: 'talk', view: 'left', mood: 'angry' },
        at_lose3: { motion: 'crossArms', mood: 'angry' },
      },
    }),
    { at: [170, -480] },
  ),
};

export default typoHuntScene({
  id: 29605,
  name: '这信不能寄',
  title: '改好情书再寄出去',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '亲爱的小【厨→丽】',
    '我【恨→很】想你，很想很想你。',
    '你的眼【晴→睛】像星星，你的【睑→脸】像苹果，你笑起来真【妖→好】看。',
    '我想天天【赔→陪】你，给你【绕→烧】饭，等我攒够钱就【取→娶】你。',
    '昨晚我梦见你在做梦。',
    '【猪→祝】你生日快【东→乐】！',
  ],
  says: [
    '小丽，我写的时候在做饭',
    '很想你，差一点就结仇了',
    '眼睛，天晴了也不行',
    '脸，眼睑像苹果那得去医院',
    '好看，妖也是好看的一种',
    '陪你，赔不起',
    '烧饭，别绕弯子',
    '娶你，取件的是快递',
    '祝你，上封我咋写的来着',
    '快乐，没有快东',
  ],
  wrong: ['这个字没错，是真心话', '也没错，别删我的真心', '不寄了，我还是打电话吧'],
  elsewhere: ['点击寄出', 0],
  bubbles: {
    talkMan: { at: [-150, 60], tail: 'left', voice: 'man' },
    talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['', '上封没检查就寄了，这封可不能错'],
    ready: ['', '没错字了吧，那我寄了'],
    submit: ['', '寄出去咯，她收到了'],
    win: ['talkMan', '一个错字都没有，感动吧'],
    win2: ['talkEnd', '感动，比星期一那封猪你快东强'],
    lose: ['talkMan', '写得好吧，我检查了三遍'],
    lose2: ['talkEnd', '字都不认识，还想认识我'],
  },
  messageAt: [-60, -470],
  element: {
    heart: picture('icon:love-letter', { at: [250, -560], size: 110 }),
  },
  endPage: ending,
  game: {
    place: picture(backdrop('bedroom', 'night')),
    herHome: picture(backdrop('livingRoom', 'evening'), { hidden: true }),
    nv: figure(person('woman', { ...reader, mood: 'happy', acts: { animation2: 'still' } }), {
      at: [0, -420],
      hidden: true,
    }),
    okBtn: button('寄出', [230, 92], { at: [0, -575] }),
  },
});

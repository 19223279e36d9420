// A king had his roof made of coins, and a hundred stones lie on it.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop } from '../../../workshop/art.ts';
import { figure, picture } from '../../../workshop/scene.ts';
import { stonesScene } from './fallingStones.scene.ts';

const king = person('prince', {
  hairColor: 'grey',
  wears: 'emperor',
  color: 'red',
  mood: 'worried',
  slots: { beard: { look: 'beard', color: 'grey' } },
  acts: {
    shengli: { motion: 'happy', mood: 'joy' },
    buried: { motion: 'cry', mood: 'cry' },
  },
});
const princess = person('princess', { mood: 'scared', acts: { point: { motion: 'point', mood: 'worried' } } });
const happyPrincess = person('princess', { mood: 'joy', idle: 'clap', acts: { clap: 'clap' } });

const [KING, PRINCESS] = [
  { at: [-265, -655], scale: 0.44 },
  { at: [265, -655], scale: 0.44 },
] as const;

export default stonesScene({
  id: 29185,
  name: '石头砸下来了',
  title: '让石头漏下来',
  levelType: '动脑',
  TimerNum: 120,
  bubbles: {
    talk1: { at: [-225, -415], voice: 'oldMan' },
    talk2: { at: [225, -415], tail: 'right', voice: 'girl' },
    talk3: { at: [150, -70], tail: 'right', voice: 'girl', mood: 'happy' },
    talk4: { at: [-150, -70], voice: 'oldMan', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '快把石头弄下来，金币可别少'],
    start2: ['talk2', '三个一样的连一起，石头就漏下来了'],
    win: ['talk3', '父王，石头没了，金币也没了'],
    win2: ['talk4', '没事，省了请工人的钱'],
    lose: ['talk1', '早知道就铺瓦片了'],
  },
  data: { rows: [{ id: 1, tips: '拖动金币，三个一样的连成一排' }] },
  coins: [
    [drawProp('token', { color: '#ffc83d', show: 'icon:star' }), 1],
    [drawProp('token', { color: '#ff7a8a', show: 'icon:red-heart' }), 1],
    [drawProp('token', { color: '#5fb8ff', show: 'icon:droplet' }), 1],
    [drawProp('token', { color: '#5fd08a', show: 'icon:four-leaf-clover' }), 1],
  ],
  stones: ['boulder', drawProp('boulder', { color: '#b8a79a' }), drawProp('boulder', { color: '#8f96b0' })],
  game: {
    hall: picture(backdrop('palace')),
    guowang: figure(king, KING),
    nv: figure(princess, PRINCESS),
    nv2: figure(happyPrincess, { ...PRINCESS, hidden: true }),
  },
});

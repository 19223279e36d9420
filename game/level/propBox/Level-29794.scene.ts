// A costume drama is full of things from today, and all of them have to go. The last one is the director: he stands in the picture.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

/**
 * before_1 is worn until step 1 takes it, and while_1 is his protest. The sunglasses are part of
 * the figure and not a picture of their own, so what the player taps is clickBox_1, a bare region
 * of 150 by 70 laid over his face. It doesn't follow him: if he is moved or scaled, it has to be
 * set again.
 */
const emperor = person('emperor', {
  mood: 'smug',
  slots: { before_1: { look: 'sunglasses' } },
  acts: {
    animation: 'idle',
    while_1: { motion: 'no', mood: 'angry' },
    at_win2: { motion: 'shake', mood: 'shocked' },
    at_win3: { motion: 'laugh', mood: 'joy' },
  },
});
/**
 * Built like the emperor: before_2 goes with step 2, and the region clickBox_2 lies over the
 * headphones. She dances as long as nothing is asked of her, since she is listening to music.
 */
const consort = person('consort', {
  mood: 'happy',
  slots: { before_2: { look: 'headphones' } },
  acts: { animation: { motion: 'dance', mood: 'happy' }, while_2: { motion: 'no', mood: 'sad' } },
});
/**
 * His idle motion is that of someone on the phone and makes sense only with before_3 in his hand.
 * at_3 therefore gives him another, standing still and worried, for when the phone has been taken.
 * clickBox_3 is centred 53 to the right of him, where the hand is.
 */
const guard = person('scholar', {
  color: 'brown',
  mood: 'bored',
  slots: { before_3: { icon: 'mobile-phone', at: 'handRight', size: 90 } },
  acts: { animation: { motion: 'phone', mood: 'bored' }, at_3: { motion: 'still', mood: 'worried' } },
});
/**
 * No step belongs to him, and his megaphone has no number, so it stays in his hand while
 * everything else is cleared. The emperor points him out in win2, and at_win3 makes him run.
 */
const director = person('man', {
  wears: 'casual',
  color: 'orange',
  mood: 'angry',
  slots: { speaker: { icon: 'megaphone', at: 'handRight', size: 110 } },
  acts: { animation: { motion: 'shout', mood: 'angry' }, at_win3: { motion: 'run', mood: 'shy' } },
});

/**
 * Nothing here can lose: no step is a trap, `loses` is empty and there is no line for it. Each of
 * the fourteen steps has a clickBox with its id; 1 to 3 are bare regions over what people wear or
 * hold, the other eleven are pictures to tap. The title states the number fourteen in words, so it
 * must change along with the steps. Tapping a person instead of a thing gets that person's answer
 * from `vain`.
 */
export default propBoxScene({
  id: 29794,
  name: '穿帮镜头大搜查',
  title: '清走十四样穿帮的东西',
  loses: {},
  levelType: '找茬',
  counts: true,
  view: { at: [0, 10], width: 740 },
  bubbles: {
    talk1: { at: [-20, 215], voice: 'man' },
    talk2: { at: [-235, 130], voice: 'woman' },
    talk3: { at: [235, 130], tail: 'right', voice: 'man' },
    talk4: { at: [150, 30], tail: 'right', voice: 'man', mood: 'angry' },
  },
  lines: {
    start: ['talk4', '停，这是古装戏，哪来的外卖'],
    start2: ['talk1', '朕的，朕饿了'],
    win: ['talk4', '很好，这下一件现代的都没了'],
    win2: ['talk1', '还有一个，举着喇叭站在画面里'],
    win3: ['talk4', '啊，是我'],
  },
  vain: {
    emperorSk: ['talk1', '朕是真的，不用清'],
    consortSk: ['talk2', '头发是假的，但不算穿帮'],
    guardSk: ['talk3', '我站岗呢，别推'],
    directorSk: ['talk4', '找啊，看我干嘛'],
  },
  steps: [
    { id: 1, tips: '点击皇上的墨镜', says: ['talk1', '太阳大，朕晃眼'] },
    { id: 2, tips: '点击娘娘的耳机', says: ['talk2', '正听到副歌呢'] },
    { id: 3, tips: '点击侍卫的手机', says: ['talk3', '别拿，马上五杀了'] },
    { id: 4, tips: '点击地上的外卖', says: ['talk1', '留一口汤也行'] },
    { id: 5, tips: '点击墙上的空调', says: ['talk1', '龙袍三层，你试试'] },
    { id: 6, tips: '点击柱子旁的电动车', says: ['talk3', '那是我的千里马'] },
    { id: 7, tips: '点击娘娘脚边的奶茶', says: ['talk2', '少冰的，刚插上'] },
    { id: 8, tips: '点击皇上背后的电视', says: ['talk1', '朕在批奏折，顺便看球'] },
    { id: 9, tips: '点击插座', says: ['talk3', '那我晚上拿啥充电'] },
    { id: 10, tips: '点击灭火器', says: ['talk4', '消防来查，再摆回来'] },
    { id: 11, tips: '点击监控', says: ['talk3', '我说怎么老有人看我'] },
    { id: 12, tips: '点击滑板', says: ['talk1', '上朝快，你们不懂'] },
    { id: 13, tips: '点击篮球', says: ['talk3', '下了班和太监打半场'] },
    { id: 14, tips: '点击红绿灯', says: ['talk1', '大臣太多，得排队过'] },
  ],
  game: {
    hall: picture(backdrop('palace')),
    clickBox_5: touched('airConditioner', { at: [-235, 250], size: 190 }),
    clickBox_8: touched('television', { at: [235, 235], size: 180 }),
    clickBox_11: touched('cctv', { at: [75, 300], size: 120 }),
    clickBox_9: touched('socket', { at: [-330, 60], size: 75 }),
    clickBox_14: touched('trafficLight', { at: [150, 60], size: 72 }),
    throne: picture('throne', { stands: [0, -190], size: 300 }),
    emperorSk: figure(emperor, { at: [0, -215], scale: 0.8 }),
    clickBox_1: touched([150, 70], { at: [0, 133] }),
    clickBox_6: touched('icon:motor-scooter', { at: [255, -560], size: 190 }),
    consortSk: figure(consort, { at: [-235, -420], scale: 0.92 }),
    clickBox_2: touched([200, 90], { at: [-225, -25] }),
    guardSk: figure(guard, { at: [235, -470], scale: 0.92 }),
    clickBox_3: touched([110, 110], { at: [288, -70] }),
    clickBox_10: touched('icon:fire-extinguisher', { at: [120, -250], size: 110 }),
    clickBox_4: touched('icon:takeout-box', { at: [-70, -290], size: 105 }),
    clickBox_7: touched('icon:bubble-tea', { at: [-110, -480], size: 105 }),
    clickBox_12: touched('icon:skateboard', { at: [-250, -560], size: 150 }),
    clickBox_13: touched('icon:basketball', { at: [118, -365], size: 88 }),
    directorSk: figure(director, { at: [20, -680], scale: 0.6 }),
  },
});

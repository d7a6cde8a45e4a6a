/** Who does what in the street while nobody sees them: by their feet, from the roofs to the front. */
export interface Stand {
  id: number;
  name: string;
  at: readonly [x: number, y: number];
  scale: number;
  tip: string;
}

const rows = (
  scale: number,
  ...all: readonly (readonly [id: number, name: string, x: number, y: number, tip: string])[]
): Stand[] => all.map(([id, name, x, y, tip]) => ({ id, name, at: [x, y], scale, tip }));

/** In the confusion these hold each other's things; the shoes are their own. */
export const SWAPPED: Readonly<Record<number, number>> = { 8: 17, 17: 8, 10: 11, 11: 10, 12: 23, 23: 12 };

export const STREET: readonly Stand[] = [
  ...rows(
    0.78,
    [10, '弹吉他的', -150, 290, '小人书屋顶的锅底下是紫裤腿，梳鸡冠头的穿紫裤子'],
    [23, '望远的', 140, 276, '茶馆屋顶的牙刷底下是白裤腿，船长穿白裤子'],
  ),
  ...rows(
    1.1,
    [22, '背书包的', -650, -92, '最左边的书包离地半米，底下是校服裤腿'],
    [8, '打伞的', -440, -92, '照相馆门口的相机底下是雨靴，穿雨衣的才穿雨靴'],
    [1, '戴礼帽的', -190, -92, '礼帽在点头，底下是皮鞋，打领结的是戴礼帽的'],
    [11, '炒菜的', 70, -88, '茶馆门口吉他在响，底下是红裤腿，厨师穿红裤子'],
    [17, '拍照的', 430, -92, '修伞铺前的伞底下光着小腿，穿短裤的是拍照的'],
    [5, '骑车的', 650, -88, '最右边的自行车没倒，戴头盔的是骑车的'],
  ),
  ...rows(
    1.3,
    [7, '扫街的', -560, -216, '左边的扫帚自己在扫，戴帽子的清洁工是扫街的'],
    [16, '坐着的', -290, -216, '椅子上没人却在响，打呼噜的是坐着的'],
    [24, '白帕', -60, -212, '杯子下面连鞋都没有，半透明的是白帕'],
    [12, '刷牙的', 250, -216, '望远镜底下是睡裤，穿睡衣的孩子拿错了'],
  ),
];

/** So far below the middle of a place are its feet. */
export const FOOT = 96;

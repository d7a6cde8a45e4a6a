/** All places by name. A file holds all places whose names begin with its own. */

import bathroom from './bathroom.ts';
import beach from './beach.ts';
import bedroom from './bedroom.ts';
import boat from './boat.ts';
import bus from './bus.ts';
import busStop from './busStop.ts';
import canyon from './canyon.ts';
import car from './car.ts';
import cave from './cave.ts';
import classroom from './classroom.ts';
import clinic from './clinic.ts';
import clouds from './clouds.ts';
import coach from './coach.ts';
import corridor from './corridor.ts';
import counterHall from './counterHall.ts';
import countryHall from './countryHall.ts';
import countryYard from './countryYard.ts';
import courtyard from './courtyard.ts';
import facade from './facade.ts';
import fair from './fair.ts';
import field from './field.ts';
import gate from './gate.ts';
import hill from './hill.ts';
import hospital from './hospital.ts';
import hotelRoom from './hotelRoom.ts';
import hut from './hut.ts';
import kitchen from './kitchen.ts';
import lane from './lane.ts';
import livingRoom from './livingRoom.ts';
import look from './look.ts';
import mountainTop from './mountainTop.ts';
import museum from './museum.ts';
import office from './office.ts';
import officeFloor from './officeFloor.ts';
import oldStreet from './oldStreet.ts';
import oneRoom from './oneRoom.ts';
import palace from './palace.ts';
import park from './park.ts';
import type { Plan } from './plan.ts';
import redGate from './redGate.ts';
import restaurant from './restaurant.ts';
import road from './road.ts';
import rooftop from './rooftop.ts';
import schoolCorridor from './schoolCorridor.ts';
import schoolYard from './schoolYard.ts';
import shop from './shop.ts';
import smallShop from './smallShop.ts';
import square from './square.ts';
import stage from './stage.ts';
import stairs from './stairs.ts';
import stalls from './stalls.ts';
import station from './station.ts';
import street from './street.ts';
import studio from './studio.ts';
import tableTop from './tableTop.ts';
import trainCar from './trainCar.ts';
import underWater from './underWater.ts';
import village from './village.ts';
import washroom from './washroom.ts';
import waterside from './waterside.ts';
import wedding from './wedding.ts';
import workshop from './workshop.ts';
import zoo from './zoo.ts';

export type { Layout, Look, Plan } from './plan.ts';

/** A set with several corners has a name for each: 'smallShop.books', 'smallShop.clothes'. */
export const PLANS = {
  ...livingRoom,
  ...bedroom,
  ...kitchen,
  ...bathroom,
  ...office,
  ...classroom,
  ...hospital,
  ...shop,
  ...restaurant,
  ...street,
  ...village,
  ...courtyard,
  ...park,
  ...beach,
  ...cave,
  ...canyon,
  ...wedding,
  ...palace,
  ...corridor,
  ...bus,
  ...car,
  ...smallShop,
  ...stairs,
  ...oneRoom,
  ...countryHall,
  ...officeFloor,
  ...stage,
  ...hotelRoom,
  ...clinic,
  ...studio,
  ...washroom,
  ...trainCar,
  ...hut,
  ...workshop,
  ...museum,
  ...schoolCorridor,
  ...counterHall,
  ...tableTop,
  ...lane,
  ...waterside,
  ...stalls,
  ...oldStreet,
  ...rooftop,
  ...facade,
  ...field,
  ...hill,
  ...countryYard,
  ...clouds,
  ...mountainTop,
  ...station,
  ...busStop,
  ...square,
  ...schoolYard,
  ...gate,
  ...road,
  ...boat,
  ...fair,
  ...zoo,
  ...redGate,
  ...look,
  ...coach,
  ...underWater,
} satisfies Record<string, Plan>;

/**
 * `satisfies` checks that each value is a Plan without widening the object, so its literal keys
 * survive and this becomes a union such as 'kitchen.small' | 'lane.door'. Annotating PLANS as
 * Record<string, Plan> instead would turn PlaceName into plain string, and a misspelt place would
 * then pass the compiler. Renaming a key in a plan's file therefore changes this type at once.
 * Where two spreads carry the same key, the later one in the list wins without a compile error, so
 * keys must be unique across the files.
 */
export type PlaceName = keyof typeof PLANS;

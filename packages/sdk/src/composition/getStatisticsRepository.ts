/*
 * Creates the statistics repository on first use and keeps that instance.
 */
import { StatisticsRepositoryDefault } from '../statistics/StatisticsRepositoryDefault';
import { once } from './once';

export const getStatisticsRepository = once(() => new StatisticsRepositoryDefault());

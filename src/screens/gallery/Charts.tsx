/*
 * Draws the bar, line, pie and axis charts from fixed figures that are worked out once, when the
 * module loads.
 */
import { ChartAxis } from '../../components/kept/charts/ChartAxis';
import { ChartBar } from '../../components/kept/charts/ChartBar';
import { ChartLine } from '../../components/kept/charts/ChartLine';
import { ChartPie } from '../../components/kept/charts/ChartPie';
import { Sample } from './Sample';

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Agu'];
/**
 * Pairs each month with the figure at the same index, so Mei at index 4 gets 92; a month added
 * without a figure would get 0.
 */
const paid = months.map((x, month) => ({ x, y: [40, 55, 38, 70, 92, 64, 81, 75][month] ?? 0 }));
/**
 * Takes Jan to Jun and adds a timestamp; Date counts months from 0, as the index does, and every
 * month has a 28th.
 */
const balance = paid.slice(0, 6).map((point, month) => ({ ...point, date: new Date(2026, month, 28).getTime() }));
const products = [
  { x: 'Pinjaman tunai', y: 58 },
  { x: 'Paylater', y: 27 },
  { x: 'Peternak', y: 15 },
];

export const Charts = () => (
  <>
    <Sample name="ChartBar">
      <ChartBar chartData={paid} chartYLabel="Dibayar (juta rupiah)" />
    </Sample>
    <Sample name="ChartLine">
      <ChartLine chartData={balance} chartXLabel="2026" />
    </Sample>
    <Sample name="ChartPie">
      <ChartPie chartData={products} />
      <ChartPie chartData={products} chartSize={120} chartInnerRadius={36} />
    </Sample>
    <Sample name="ChartAxis">
      <ChartAxis chartHeight={100} chartXTickValues={months.slice(0, 4)} />
    </Sample>
  </>
);

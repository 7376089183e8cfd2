import { boot } from './bridge.js';

const RADIUS = 6371;
const [WIDTH, HEIGHT, EDGE] = [320, 240, 40];
const { office, userLocation } = boot.map;
const radians = (degrees) => (degrees * Math.PI) / 180;
const place = ({ latitud, longitud }) => {
  const [latitude, longitude] = [latitud, longitud].map((text) =>
    radians(Number(String(text).replace(',', '.'))),
  );
  return { x: longitude * Math.cos(latitude), y: -latitude };
};

const places = [{ ...place(office), colour: '#002f87' }];
if (userLocation.show) {
  places.push({ ...place(userLocation), colour: '#008767' });
  const [here, there] = places;
  const kilometres = RADIUS * Math.hypot(here.x - there.x, here.y - there.y);
  const text = kilometres.toLocaleString('es-CO', { maximumFractionDigits: 1 });
  document.querySelector('#distance').textContent = `Estás a ${text} km en línea recta.`;
  document.querySelector('#you').hidden = false;
}
document.querySelector('#office').textContent = office.nombreOficina || 'Oficina';

const middle = (name) => places.reduce((sum, one) => sum + one[name], 0) / places.length;
const [x, y] = [middle('x'), middle('y')];
const reach = Math.max(...places.map((one) => Math.max(Math.abs(one.x - x), Math.abs(one.y - y))));
const scale = reach ? (HEIGHT / 2 - EDGE) / reach : 0;

for (const one of places) {
  const dot = document.createElementNS('http://www.w3.org/2000/svg', 'circle');
  dot.setAttribute('cx', WIDTH / 2 + (one.x - x) * scale);
  dot.setAttribute('cy', HEIGHT / 2 + (one.y - y) * scale);
  dot.setAttribute('r', 10);
  dot.setAttribute('fill', one.colour);
  document.querySelector('#points').append(dot);
}

import '@/app/entry';
console.log('hi');
